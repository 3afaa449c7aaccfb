import { useEffect, useState } from "react";

const dayNow = () => new Date().toISOString().slice(0, 10);

/**
 * The calendar day (UTC, as the back-end counts its days) as YYYY-MM-DD. It changes under a view that
 * is open at midnight, or on a phone that slept until morning.
 */
export function useDay(): string {
  const [day, setDay] = useState(dayNow);
  useEffect(() => {
    const look = () => setDay(dayNow());
    const timer = setInterval(look, 60_000);
    document.addEventListener("visibilitychange", look);
    return () => {
      clearInterval(timer);
      document.removeEventListener("visibilitychange", look);
    };
  }, []);
  return day;
}
