import { createRoot } from "react-dom/client";
import "../src/main.tsx";
import { OfflinePracticeCard } from "../src/sw-register/OfflinePracticeCard.tsx";

/** The app with the offline practice card above it, on whatever screen the child is. */
const place = document.createElement("div");
document.body.prepend(place);
createRoot(place).render(<OfflinePracticeCard />);
