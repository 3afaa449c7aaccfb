/** Rules that several skills use. Each is the main rule of one skill and a step in others. */

export const changeOneThing = {
  rule: "In a fair test, change one thing, measure one thing and keep everything else the same.",
  ruleId: "change-one-thing",
  concept: "When two things change at once, nobody can tell which of them made the difference.",
};

export const coverWhatYouWant = {
  rule: "Cover what you want in the formula triangle: side by side means multiply, one above the other means divide.",
  ruleId: "cover-what-you-want",
  concept: "The top is the product of the two below it, and dividing undoes multiplying.",
};

export const hotParticles = {
  rule: "The hotter a material is, the faster its particles move.",
  ruleId: "hotter-particles-move-faster",
  concept:
    "Heating gives energy to the particles. With enough energy they break away from their neighbours.",
};

export const energyEntersAsLight = {
  rule: "Energy enters a food chain as sunlight. Plants catch it, and it passes on as food.",
  ruleId: "energy-enters-as-light",
  concept: "Only plants and algae can make food from light. Everything else has to eat.",
};
