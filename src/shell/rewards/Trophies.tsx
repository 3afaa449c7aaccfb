export { NotOpenYet as Trophies } from "../../core/design/NotOpenYet.tsx";
