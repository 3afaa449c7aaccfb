export { NotOpenYet as ScavengerScreen } from "../../core/design/NotOpenYet.tsx";
