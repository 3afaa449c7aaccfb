export { NotOpenYet as MyRankScreen } from "../../core/design/NotOpenYet.tsx";
