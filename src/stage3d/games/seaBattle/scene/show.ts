import { P } from "../../../../core/design/toyPalette.ts";
import type { Sparks } from "../../../kit/sparks.ts";
import { type Battle, heightAt, type News, placeOf } from "../rules.ts";

/** Smoke, splinters and water of what has just happened. */
export function showNews(sparks: Sparks, battle: Battle, news: News): void {
  if (news.kind === "shot") {
    const { x, y, z } = battle.balls.at(-1)!.from;
    sparks.puff(x, y, z, P.white, { count: 14, size: 2.6, spread: 7, up: 3, life: 1.2 });
    sparks.drops(x, y, z, P.straw, { count: 12, size: 0.5, spread: 9, up: 3, life: 0.4 });
  }
  if (news.kind === "splash") {
    const { x, z } = news;
    const y = heightAt(battle, x, z);
    sparks.drops(x, y, z, P.white, { count: 34, size: 1.7, up: 24, spread: 9, life: 1.9 });
    sparks.puff(x, y, z, "#d8fff2", { count: 10, size: 6, spread: 9, up: 4, life: 1.3 });
  }
  if (news.kind === "hit") {
    const { x, z } = placeOf(news.ship);
    sparks.drops(x, 12, z, P.bark, { count: 30, size: 1.8, up: 22, spread: 18, life: 2 });
    sparks.drops(x, 12, z, P.orange, { count: 24, size: 1.5, up: 15, spread: 16, life: 1 });
    sparks.puff(x, 12, z, P.slate, { count: 14, size: 8, spread: 9, up: 8, life: 1.6 });
  }
  if (news.kind === "hurt") {
    const { x, z } = placeOf({ bearing: battle.aim, range: 17 });
    sparks.drops(x, 9, z, P.bark, { count: 24, size: 0.8, up: 10, spread: 11 });
    sparks.puff(x, 9, z, P.slate, { count: 14, size: 3.4, spread: 8 });
    if (!news.by) return;
    const from = placeOf(news.by);
    sparks.puff(from.x, 9, from.z, P.white, { count: 12, size: 6, spread: 9 });
  }
}
