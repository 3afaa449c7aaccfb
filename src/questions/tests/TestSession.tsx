export { NotOpenYet as TestSession } from "../../core/design/NotOpenYet.tsx";
