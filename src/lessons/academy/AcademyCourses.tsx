export { NotOpenYet as AcademyCourses } from "../../core/design/NotOpenYet.tsx";
