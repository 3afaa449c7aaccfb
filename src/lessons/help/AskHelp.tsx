export { NotOpenYet as AskHelp } from "../../core/design/NotOpenYet.tsx";
