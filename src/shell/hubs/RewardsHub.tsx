export { NotOpenYet as RewardsHub } from "../../core/design/NotOpenYet.tsx";
