export { NotOpenYet as Leagues } from "../../core/design/NotOpenYet.tsx";
