export { NotOpenYet as Progress } from "../../core/design/NotOpenYet.tsx";
