export { NotOpenYet as SubjectBrowser } from "../../core/design/NotOpenYet.tsx";
