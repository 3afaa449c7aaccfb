export { NotOpenYet as Mocks } from "../../core/design/NotOpenYet.tsx";
