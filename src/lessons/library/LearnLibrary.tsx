export { NotOpenYet as LearnLibrary } from "../../core/design/NotOpenYet.tsx";
