export { NotOpenYet as CoursePlayer } from "../../core/design/NotOpenYet.tsx";
