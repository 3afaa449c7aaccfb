export { NotOpenYet as Ncert } from "../../core/design/NotOpenYet.tsx";
