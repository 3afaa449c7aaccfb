export { NotOpenYet as RuleCards } from "../../core/design/NotOpenYet.tsx";
