export { NotOpenYet as Timers } from "../../core/design/NotOpenYet.tsx";
