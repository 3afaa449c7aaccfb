export { NotOpenYet as ForgeHub } from "../../core/design/NotOpenYet.tsx";
