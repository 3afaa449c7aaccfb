import { apiRequest, errorText } from "../api.ts";
import { TOUCH_GHOST_BUTTON } from "../design/tokens.ts";

function pickFile(): Promise<File | null> {
  return new Promise((resolve) => {
    const picker = document.createElement("input");
    picker.type = "file";
    picker.accept = "image/*";
    picker.onchange = () => resolve(picker.files?.[0] ?? null);
    picker.oncancel = () => resolve(null);
    picker.click();
  });
}

function readAsDataUrl(file: File): Promise<string | null> {
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => resolve(null);
    reader.readAsDataURL(file);
  });
}

/** Lets the child choose a picture and uploads it; gives its address, or null. */
export async function choosePhoto(): Promise<string | null> {
  const file = await pickFile();
  const dataUrl = file && (await readAsDataUrl(file));
  if (!dataUrl) return null;
  try {
    const { url } = await apiRequest<{ url?: string }>("POST", "/kid/upload", { dataUrl });
    return url ?? null;
  } catch (failure) {
    alert(errorText(failure, "Upload failed"));
    return null;
  }
}

interface PhotoButtonProps {
  value?: string | null;
  onPick: (address: string) => void;
  label?: string;
}

export function PhotoButton({ value, onPick, label = "📸 Add photo" }: PhotoButtonProps) {
  const choose = async () => {
    const address = await choosePhoto();
    if (address) onPick(address);
  };
  return (
    <button type="button" onClick={choose} style={{ ...TOUCH_GHOST_BUTTON, padding: "8px 12px" }}>
      {value ? "📷 Photo added ✓" : label}
    </button>
  );
}
