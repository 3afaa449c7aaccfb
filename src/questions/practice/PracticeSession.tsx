export { NotOpenYet as PracticeSession } from "../../core/design/NotOpenYet.tsx";
