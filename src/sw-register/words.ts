export const answers = (count: number) => `${count} answer${count === 1 ? "" : "s"}`;

/** How long ago a time was, in a few letters; null for no time. */
export function timeAgo(time: number | null, now = Date.now()): string | null {
  if (!time) return null;
  const minutes = Math.round((now - time) / 60_000);
  if (minutes < 1) return "just now";
  if (minutes < 60) return `${minutes} min ago`;
  const hours = Math.round(minutes / 60);
  return hours < 24 ? `${hours} h ago` : `${Math.round(hours / 24)} d ago`;
}
