export { NotOpenYet as Activities } from "../../core/design/NotOpenYet.tsx";
