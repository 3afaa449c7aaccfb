export { NotOpenYet as Certificates } from "../../core/design/NotOpenYet.tsx";
