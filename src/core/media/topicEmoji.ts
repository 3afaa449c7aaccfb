/** Words found anywhere in a title, first row first; "cat" must end a word ("caterpillar" is none). */
const RULES: [pattern: RegExp, emoji: string][] = [
  [/kitten|cat\b|pet/, "🐱"],
  [/dog|puppy/, "🐶"],
  [/sea|ocean|beach|fish|boat/, "🌊"],
  [/space|star|moon|planet|astronaut|rocket/, "🚀"],
  [/dino/, "🦕"],
  [/storm|rain|weather/, "⛈️"],
  [/garden|plant|flower|tree|forest/, "🌳"],
  [/king|queen|castle|knight/, "🏰"],
  [/sport|race|football|run|olympic/, "⚽"],
  [/market|shop|food|cook|bake|cake/, "🍎"],
  [/light|lamp/, "💡"],
  [/bird/, "🐦"],
  [/snow|winter|ice/, "❄️"],
  [/music|song|sing/, "🎵"],
  [/robot|machine|invent/, "🤖"],
  [/mystery|secret|clue/, "🔍"],
  [/mountain|hill|climb/, "⛰️"],
  [/history|ancient|roman|egypt|viking/, "📜"],
  [/science|experiment/, "🔬"],
];

/** An emoji that suits a story or topic title. */
export function topicEmoji(title: string | null | undefined): string {
  const text = (title ?? "").toLowerCase();
  return RULES.find(([pattern]) => pattern.test(text))?.[1] ?? "📖";
}
