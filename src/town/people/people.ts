import { loadRealManifest, realModelPath } from "../../stage3d/kit/models.ts";
import type { TownContext } from "../context.ts";
import { giveQuest } from "../quest/quest.ts";
import { standGuides } from "./guides.ts";
import { nameThem } from "./names.ts";
import { tellOfPlinths } from "./plinths.ts";
import { Talk } from "./talk.ts";
import { bringTeacher } from "./teacher.ts";
import { sendWalkers } from "./walkers.ts";

const TEACHERS = ["Megan", "Malcolm", "Louise", "Leonard", "Regina", "Jolleen", "Sophie", "Pete"];

/** Everybody who speaks in a town. */
export async function installPeople(town: TownContext): Promise<void> {
  const talk = new Talk(town);
  const name = nameThem(town, talk);
  const people = (await loadRealManifest())?.characters ?? [];
  const teacher =
    TEACHERS.map((one) => people.find((own) => own.name.includes(one))).find(Boolean) ?? people[0];
  const model = teacher ? realModelPath(teacher) : town.settings.teacher;
  name(await giveQuest(town, talk), true);
  for (const who of standGuides(town, talk, model)) name(who);
  name(bringTeacher(town, talk, model));
  tellOfPlinths(town);
  town.later.push(() => {
    // Nobody meets themselves.
    const known = [...town.people].map(({ root }) => root.userData.model);
    const others = people.map(realModelPath).filter((id) => !known.includes(id));
    return sendWalkers(town, talk, others.slice(0, 3));
  });
}
