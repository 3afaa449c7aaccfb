import { useState } from "react";
import { apiRequest, errorText } from "../../core/api.ts";
import { useBusy } from "../../core/useBusy.ts";

/** Ticks a piece of set work off. It stays busy until the screen shows the day without it. */
export function useTickOff(homeworkId: string | undefined, reload: () => Promise<void>) {
  const [busy, run] = useBusy();
  const [error, setError] = useState("");
  const tickOff = () =>
    run(async () => {
      try {
        await apiRequest("POST", `/kid/homework/${encodeURIComponent(homeworkId ?? "")}/done`);
        setError("");
        await reload();
      } catch (failure) {
        setError(errorText(failure));
      }
    });
  return { busy, error, tickOff };
}
