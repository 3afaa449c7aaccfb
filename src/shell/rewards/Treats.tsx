export { NotOpenYet as Treats } from "../../core/design/NotOpenYet.tsx";
