export { NotOpenYet as ActivityLog } from "../../core/design/NotOpenYet.tsx";
