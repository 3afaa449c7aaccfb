export { NotOpenYet as LicencesScreen } from "../../core/design/NotOpenYet.tsx";
