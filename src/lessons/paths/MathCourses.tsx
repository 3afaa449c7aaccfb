export { NotOpenYet as MathCourses } from "../../core/design/NotOpenYet.tsx";
