export { NotOpenYet as OakLessons } from "../../core/design/NotOpenYet.tsx";
