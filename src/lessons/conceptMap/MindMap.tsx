export { NotOpenYet as MindMap } from "../../core/design/NotOpenYet.tsx";
