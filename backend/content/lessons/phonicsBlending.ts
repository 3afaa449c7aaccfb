import type { WrittenLesson } from "./types.ts";

export const phonicsBlending: WrittenLesson = {
  skillId: "phonics-blending",
  title: "Push the sounds together",
  objective: "You will read a word that nobody has read to you before.",
  hook: "Somebody can write a word today, and you can read it tomorrow, even when they are far away. Letters carry the sounds to you.",
  bigIdea: "Say the sounds. Push them together. Hear the word!",
  cycles: [
    {
      shows: "🐱 c – a – t",
      explain:
        "c – a – t\nEvery letter here has a sound. Touch the first letter and say its sound. Do the same with the next ones. Then say them again, faster, with no gaps.",
      model: "s – u – n\ns–u–n\nsun! 🌞",
      check: {
        ask: "Now you: d – o – g\nWhat is the word?",
        answer: "dog 🐶",
        why: "The sounds came in the same order: first d, then o, then g.",
      },
    },
  ],
  representation: {
    kind: "cycle",
    params: { stages: ["c", "a", "t"], linear: true, title: "From left to right" },
    caption: "Run along the arrows without stopping.",
    says: "Three sounds stand in a row. Walk along the arrows first. Then run! What do you hear? Cat.",
  },
  misconception: {
    error: "Saying “cuh – a – tuh”. Then you hear “cuh-a-tuh”, and that is no word.",
    whyTempting: "It feels odd to make a sound as short as that.",
    howToCatch: "Whisper the c and the t, quick and quiet.",
  },
  method: {
    rule: "Say each sound in order, from left to right. Then push them together to make the word.",
    concept:
      "Letters are pictures of sounds. Many short words have a vowel in the middle, like the a in cat.",
  },
  transfer: {
    ask: "Play robots with somebody at home. Say “Where is your h – a – t?” Do they know what you mean?",
    answer: "h – a – t is hat!",
    why: "A robot says one sound at a time. You push the sounds together in your head.",
  },
  recap: "Touch each letter, say its sound, then say them all in one go.",
  nextStep: { skillId: "phonics-rhymes", says: "Words that rhyme, like cat and hat" },
  accessibility: {
    kind: "concrete",
    says: "Put three toy cars in a row, with gaps. Give each car a sound: c, a, t. Now push the cars together and say the sounds as they bump: cat!",
  },
};
