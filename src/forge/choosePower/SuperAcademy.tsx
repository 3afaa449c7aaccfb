import { type CSSProperties, useEffect, useState } from "react";
import { useHere } from "../../core/access/useHere.ts";
import { apiRequest, errorText } from "../../core/api.ts";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { Section } from "../../core/design/Section.tsx";
import { CARD, COLORS, INK, TYPE_SCALE, touchPrimaryButton } from "../../core/design/tokens.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { tellPointsChange } from "../../core/pointsChange.ts";
import { subjectMeta } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import { readOnce } from "../../core/useApiData.ts";
import { useBusy } from "../../core/useBusy.ts";
import { readCosmetics } from "../cosmetics.ts";
import { BIOMES } from "../run/biomes.ts";
import { PlaceBand } from "../run/PlaceBand.tsx";
import { PowerDialog, WeaponDialog } from "./dialogs.tsx";
import { byFamily, emojiOf, familyEmoji } from "./families.ts";
import type { AcademyCatalog, AcademyPower, AcademyState } from "./types.ts";

const NOTHING: AcademyCatalog = { powers: [], weaponsByCategory: {} };

/** Where a child chooses a super-power, changes it, and buys weapons. */
export function SuperAcademy({ back, go }: { back: () => void; go: Go }) {
  const [academy, setAcademy] = useState<AcademyState | null>(null);
  const [catalog, setCatalog] = useState<AcademyCatalog | null>(null);
  const [error, setError] = useState("");
  const [chosen, setChosen] = useState<AcademyPower | null>(null);
  const [category, setCategory] = useState<string | null>(null);
  const [busy, run] = useBusy();
  const isHere = useHere();

  useEffect(() => {
    readOnce<AcademyState>("/academy/state").then(setAcademy, (failure) =>
      setError(errorText(failure, "Could not load your academy")),
    );
    readOnce<AcademyCatalog>("/academy/catalog").then(setCatalog, () => setCatalog(NOTHING));
  }, []);

  if (!academy || !catalog) {
    return (
      <ScreenFrame theme="power" title="🦸 Super Academy" back={back}>
        {error ? (
          <p role="alert" style={{ ...CARD, margin: 0, color: INK.danger, lineHeight: 1.5 }}>
            {error}
          </p>
        ) : (
          <LoadState error={null} onRetry={back} waiting="Loading your academy…" />
        )}
      </ScreenFrame>
    );
  }

  const { power, points, weapons, canBuyWeapons, costs = {} } = academy;
  const { power: first = 1000, powerChange = 1000, weapon: weaponCost = 300 } = costs;
  const cost = power ? powerChange : first;
  const close = () => {
    setChosen(null);
    setCategory(null);
    setError("");
  };
  const buy = (path: string, body: object, isBig: boolean) =>
    void run(async () => {
      setError("");
      try {
        const reply = await apiRequest<AcademyState>("POST", path, body);
        tellPointsChange();
        if (!isHere()) return;
        setAcademy(reply);
        close();
        if (isBig) celebrate({ big: true });
      } catch (failure) {
        setError(errorText(failure, "Purchase failed"));
      }
    });
  const dialog = { busy, error, close, points };

  return (
    <ScreenFrame theme="power" title="🦸 Super Academy" back={back} maxWidth={920}>
      <HeroCard academy={academy} cost={first} />
      {power && (
        <button type="button" onClick={() => go("honing")} style={HONE}>
          ⚔️ Hone your powers in the Power Forge →
        </button>
      )}

      <Section
        title={power ? "Change your power" : "Pick a power to acquire"}
        note={power ? `· ${cost}⭐ to switch` : `· ${cost}⭐`}
      >
        {byFamily(catalog.powers).map(([family, powers]) => (
          <section key={family}>
            <h3 style={FAMILY}>
              {familyEmoji(family) ?? "⭐"} {family}
            </h3>
            <div style={GRID}>
              {powers.map((one) => (
                <PowerTile
                  key={one.id}
                  power={one}
                  isOwn={one.id === power?.id}
                  isDear={points < cost}
                  choose={() => setChosen(one)}
                />
              ))}
            </div>
          </section>
        ))}
      </Section>

      {canBuyWeapons && (
        <Section title="Weapons armoury" note={`· ${weaponCost}⭐ each · owned ${weapons.length}`}>
          <div style={GRID}>
            {Object.entries(catalog.weaponsByCategory).map(([name, options]) => (
              <WeaponTile
                key={name}
                category={name}
                options={options}
                isOwned={weapons.some((weapon) => weapon.category === name)}
                choose={() => setCategory(name === category ? null : name)}
              />
            ))}
          </div>
        </Section>
      )}

      {chosen && (
        <PowerDialog
          {...dialog}
          power={chosen}
          isSwitch={!!power}
          cost={cost}
          buy={() => buy("/academy/power", { powerId: chosen.id }, true)}
        />
      )}
      {category !== null && (
        <WeaponDialog
          {...dialog}
          category={category}
          weapons={catalog.weaponsByCategory[category] ?? []}
          owned={weapons.find((weapon) => weapon.category === category)?.id}
          cost={weaponCost}
          buy={({ id: weaponId }) =>
            buy(`/academy/weapons/${encodeURIComponent(category)}`, { weaponId }, false)
          }
        />
      )}
    </ScreenFrame>
  );
}

/** Who the child is on the campus: its power, its rank, and what it can spend. */
function HeroCard({ academy, cost }: { academy: AcademyState; cost: number }) {
  const { power, points, mastery } = academy;
  return (
    <section style={{ ...CARD, ...HERO }}>
      <PlaceBand
        place={CAMPUS}
        moment={AT_HOME}
        hero={readCosmetics().skin ?? "🦸"}
        style={{ borderRadius: 0 }}
      />
      <div style={{ display: "flex", flexWrap: "wrap", gap: "8px 14px", padding: "12px 16px" }}>
        <span aria-hidden="true" style={{ fontSize: 44, lineHeight: 1.1 }}>
          {(power && emojiOf(power)) ?? "🦸"}
        </span>
        <div style={{ flex: "1 1 170px", minWidth: 0 }}>
          <div role="heading" aria-level={2} style={TYPE_SCALE.heading}>
            {power?.name ?? "Choose your Super-Power"}
          </div>
          <div style={{ marginTop: 3, fontSize: 14, lineHeight: 1.4, color: INK.muted }}>
            🏅 {mastery?.rank ?? "Novice"} · {mastery?.masteredCount ?? 0} topics mastered
            {!power && ` · costs ${cost}⭐`}
          </div>
        </div>
        <div style={{ marginLeft: "auto", textAlign: "right", color: INK.warning }}>
          <b style={{ fontSize: 20 }}>⭐ {points.toLocaleString()}</b>
          <div style={{ fontSize: 13 }}>to spend</div>
        </div>
      </div>
    </section>
  );
}

interface PowerTileProps {
  power: AcademyPower;
  isOwn: boolean;
  /** Whether it costs more than the child has. */
  isDear: boolean;
  choose: () => void;
}

function PowerTile({ power, isOwn, isDear, choose }: PowerTileProps) {
  return (
    <button
      type="button"
      // Not disabled: after the purchase a keyboard's focus comes back to it.
      aria-disabled={isOwn}
      onClick={() => !isOwn && choose()}
      style={{
        ...CARD,
        ...TILE,
        ...(isOwn ? OWNED : { cursor: "pointer" }),
        opacity: !isOwn && isDear ? 0.55 : 1,
      }}
    >
      <span aria-hidden="true" style={{ fontSize: 32, lineHeight: 1.2 }}>
        {emojiOf(power) ?? "⭐"}
      </span>
      <b>{isOwn ? `✓ ${power.name}` : power.name}</b>
      <span style={{ fontSize: 13, color: INK.muted }}>{subjectMeta(power.subject)[1]}</span>
    </button>
  );
}

interface WeaponTileProps {
  category: string;
  options: AcademyCatalog["weaponsByCategory"][string];
  isOwned: boolean;
  choose: () => void;
}

/** All weapons of one kind. */
function WeaponTile({ category, options, isOwned, choose }: WeaponTileProps) {
  return (
    <button
      type="button"
      onClick={choose}
      style={{ ...CARD, ...TILE, ...(isOwned && OWNED), cursor: "pointer" }}
    >
      <span aria-hidden="true" style={{ fontSize: 32, lineHeight: 1.2 }}>
        {options[0]?.emoji || "⚔️"}
      </span>
      <b>{isOwned ? `✓ ${category}` : category}</b>
      <span style={{ fontSize: 13, color: INK.muted }}>{options.length} options</span>
    </button>
  );
}

const CAMPUS = { biome: BIOMES.sky, accent: "#7c3aed", seed: 12 };
const AT_HOME = { beat: 1, way: 0.6, strikes: 0 };

const HERO: CSSProperties = {
  padding: 0,
  overflow: "hidden",
  borderTop: `5px solid ${COLORS.primary}`,
  marginBottom: 12,
};

const HONE: CSSProperties = { ...touchPrimaryButton(COLORS.danger), width: "100%" };

const FAMILY: CSSProperties = { margin: "16px 0 8px", fontSize: 15.5, color: INK.teal };

const GRID: CSSProperties = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fit, minmax(min(150px, max(30%, 6.2em)), 1fr))",
  gap: 10,
};

const TILE: CSSProperties = {
  display: "flex",
  flexDirection: "column",
  alignItems: "center",
  gap: 3,
  padding: "10px 4px 12px",
  color: COLORS.text,
  fontSize: 14.5,
  lineHeight: 1.3,
  textAlign: "center",
  overflowWrap: "anywhere",
};

const OWNED: CSSProperties = { border: `3px solid ${COLORS.success}` };
