import { COLORS, INK } from "../../core/design/tokens.ts";
import { getLang, setLang, UI_LANGUAGES } from "../../core/language.ts";
import { SheetControl } from "./SheetControl.tsx";

export function LanguageMenu() {
  const current = UI_LANGUAGES.find(({ id }) => id === getLang()) ?? UI_LANGUAGES[0]!;
  return (
    <SheetControl
      label={`Change language: ${current.label}`}
      title="Language / भाषा"
      face={
        <>
          <span aria-hidden="true">{current.flag}</span>
          <span className="zq-hide-sm">{current.label}</span>
          <span aria-hidden="true">▾</span>
        </>
      }
    >
      {UI_LANGUAGES.map(({ id, label, flag }) => {
        const chosen = id === current.id;
        return (
          <button
            key={id}
            type="button"
            aria-pressed={chosen}
            onClick={() => {
              setLang(id);
              location.reload();
            }}
            style={{
              display: "flex",
              alignItems: "center",
              gap: 10,
              width: "100%",
              minHeight: 46,
              border: "none",
              background: "transparent",
              color: chosen ? INK.primary : COLORS.text,
              fontSize: 15,
              fontWeight: chosen ? 800 : 500,
              cursor: "pointer",
            }}
          >
            <span aria-hidden="true">{flag}</span>
            {label}
            {chosen && <span aria-hidden="true">✓</span>}
          </button>
        );
      })}
    </SheetControl>
  );
}
