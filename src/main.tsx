import { createRoot } from "react-dom/client";
import { AppRoot } from "./shell/AppRoot.tsx";

createRoot(document.getElementById("root") as HTMLElement).render(<AppRoot />);
