export { NotOpenYet as PlayHub } from "../../core/design/NotOpenYet.tsx";
