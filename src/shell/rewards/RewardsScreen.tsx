export { NotOpenYet as RewardsScreen } from "../../core/design/NotOpenYet.tsx";
