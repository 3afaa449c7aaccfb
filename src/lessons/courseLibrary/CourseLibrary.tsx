export { NotOpenYet as CourseLibrary } from "../../core/design/NotOpenYet.tsx";
