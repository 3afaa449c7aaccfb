/**
 * Calls `look` when another tab may have changed what the device keeps: whoever writes back what they knew
 * before would undo it. Returns how to stop.
 */
export function watchOtherTabs(look: () => void): () => void {
  // A tab that slept in the background has heard of nothing.
  const wake = () => !document.hidden && look();
  window.addEventListener("storage", look);
  document.addEventListener("visibilitychange", wake);
  return () => {
    window.removeEventListener("storage", look);
    document.removeEventListener("visibilitychange", wake);
  };
}
