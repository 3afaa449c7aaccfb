export { NotOpenYet as DiagnosticSession } from "../../core/design/NotOpenYet.tsx";
