/**
 * Sentences that fit every text and so say nothing about this one. They are taken out before an answer
 * is read for what it says.
 */
const FORMULAS = [
  /\b(?:(?:makes?|making) (?:\w+ ){0,2})?(?:(?:to )?want(?:s|ing)? )?to (?:keep reading|carry on reading|read (?:on|more|it|further))\b/gi,
  /\b(?:(?:makes?|making|lets?|helps?) (?:\w+ ){0,2})?(?:to )?feels? (?:something|things|emotions?)\b/gi,
  /\b(?:creates?|creating|has|have|makes?|gives?|paints?) (?:an?|the) (?:\w+ )?(?:effect|impact|image|picture|atmosphere)(?: (?:on|for|in) (?:the |a |your |our )?(?:readers?|minds?|heads?|people)(?:['’]?s?)(?: (?:minds?|heads?|imagination))?)?(?=\s*(?:[.,;!?]|$|and\b|so\b|which\b|because\b))/gi,
  /\b(?:(?:makes?|making|is|are) (?:it |this |the (?:text|story|poem) )?)?(?:more |very |really |so )?(?:interesting|effective|exciting|engaging)(?: (?:to read|for (?:the )?readers?))?(?=\s*(?:[.,;!?]|$|and\b|so\b|because\b))/gi,
  /\b(?:(?:the )?readers?|we|you|people) can (?:imagine|picture|see) (?:it|things|everything)\b/gi,
  /\b(?:grabs?|catch(?:es)?|gets?) (?:the |our |your )?(?:readers?['’]?s? )?attention\b/gi,
];

export function withoutFormulas(text: string): string {
  return FORMULAS.reduce((rest, formula) => rest.replace(formula, " "), text);
}
