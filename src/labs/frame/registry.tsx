import type { ComponentType } from "react";
import { lazyScreen } from "../../core/lazyScreen.tsx";
import { FAMILIES } from "./families.ts";
import { LabView } from "./LabView.tsx";
import { LAB_LIST } from "./labList.ts";
import { Shell } from "./Shell.tsx";
import { Stepper } from "./Stepper.tsx";
import type { LabDescriptor, LabPickerRow, SimProps } from "./types.ts";

function simOf(family: string, id: string): ComponentType<SimProps> {
  return lazyScreen(async () => {
    const lab = (await FAMILIES.get(family)?.())?.find((one) => one.id === id);
    if (!lab) throw new Error(`No lab "${id}" in "${family}"`);
    return (props: SimProps) => <LabView lab={lab} {...props} />;
  }) as ComponentType<unknown> as ComponentType<SimProps>;
}

const built = LAB_LIST.filter(([family]) => FAMILIES.has(family)).map(([family, labs]) => ({
  family,
  labs: labs.map(
    ([id, emoji, title, subtitle]): LabDescriptor => ({
      id,
      emoji,
      title,
      subtitle,
      Sim: simOf(family, id),
    }),
  ),
}));

/** Made once: a new view on every drawing of the picker would drop what the child has set. */
function pickerRow({ Sim, ...row }: LabDescriptor): LabPickerRow {
  return { ...row, view: ({ back }) => <Sim back={back} Shell={Shell} Stepper={Stepper} /> };
}

const isClassic = ({ family }: { family: string }) => family === "classic";

const CLASSIC_LABS: LabPickerRow[] = built
  .filter(isClassic)
  .flatMap(({ labs }) => labs.map(pickerRow));

/** All other labs, in the picker's order. */
const LAB_REGISTRY: LabDescriptor[] = built
  .filter((group) => !isClassic(group))
  .flatMap(({ labs }) => labs);

export const PICKER_ROWS: LabPickerRow[] = [...CLASSIC_LABS, ...LAB_REGISTRY.map(pickerRow)];
