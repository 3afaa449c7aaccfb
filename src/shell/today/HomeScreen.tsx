export { NotOpenYet as HomeScreen } from "../../core/design/NotOpenYet.tsx";
