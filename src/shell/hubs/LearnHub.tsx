export { NotOpenYet as LearnHub } from "../../core/design/NotOpenYet.tsx";
