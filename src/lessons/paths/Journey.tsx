export { NotOpenYet as Journey } from "../../core/design/NotOpenYet.tsx";
