export { NotOpenYet as RoutinesScreen } from "../../core/design/NotOpenYet.tsx";
