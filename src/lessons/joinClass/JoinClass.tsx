export { NotOpenYet as JoinClass } from "../../core/design/NotOpenYet.tsx";
