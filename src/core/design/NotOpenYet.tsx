import { ScreenFrame } from "./ScreenFrame.tsx";

interface NotOpenYetProps {
  back?: () => void;
  go?: (screen: string) => void;
}

/** Stands where a screen is still being built. */
export function NotOpenYet({ back, go }: NotOpenYetProps) {
  return (
    <ScreenFrame title="🚧 Not open yet" back={back ?? (() => go?.("home"))}>
      <p>We are still building this place. Come back soon!</p>
    </ScreenFrame>
  );
}
