export interface StoryLines {
  /** Said on the card before a game. */
  intro: string;
  /** Said over a game that was won. */
  win: string;
}

/** What each figure says, whatever the game: a dozen words at most, and nobody else could say them. */
export const LINES: Record<string, StoryLines> = {
  "fox-ember": {
    intro: "I told everyone I'm never late. I'm late. Quick!",
    win: "Exactly on time!",
  },
  "otter-splash": { intro: "I've lost my best pebble. It's round. Come on!", win: "My pebble!" },
  "badger-bolt": {
    intro: "I was going to sleep. Then you came. Fine, let's go.",
    win: "Now can I sleep?",
  },
  "deer-dapple": {
    intro: "Please don't clap. I run away when people clap.",
    win: "All right, you may clap!",
  },
  "hedgehog-pip": {
    intro: "Everybody wants a hug until they get one. Let's play instead.",
    win: "Hug? Gently!",
  },
  "wolf-luna": { intro: "I howl when I'm happy. You have been warned.", win: "Awoooo!" },
  "squirrel-zip": {
    intro: "I hid a thousand nuts. I remember four. Help!",
    win: "Five! I remember five!",
  },
  "bear-bruno": { intro: "Wake me if it gets exciting.", win: "I was awake for all of it!" },
  "dolphin-echo": { intro: "I say everything twice. Ready? Ready?", win: "We won! We won!" },
  "duck-puddle": { intro: "I look calm. You should see my feet.", win: "My feet can stop now!" },
  "turtle-tank": { intro: "I set off yesterday, to be sure.", win: "Early again!" },
  "frog-jeté": {
    intro: "Watch my landing. Everybody forgets to watch the landing.",
    win: "Ten out of ten for landing!",
  },
  "crab-scuttle": {
    intro: "Straight ahead! For you, that's sideways.",
    win: "We won by a claw!",
  },
  "penguin-pebble": {
    intro: "I walked here. It took a week. Don't laugh.",
    win: "Worth the walk!",
  },
  "octo-inka": {
    intro: "Eight gloves, and I've lost one. I need you.",
    win: "High five! And three more!",
  },
  "owl-professor": {
    intro: "Good evening. Oh, it's morning? Then I'm up late.",
    win: "Splendid! And now to bed.",
  },
  "dragon-cinder": {
    intro: "I have a cold. Please stand to one side.",
    win: "Aa-TCHOO! Sorry. Hooray!",
  },
  "bee-zumi": { intro: "I can stay a minute. Half a minute. Go!", win: "Sweet!" },
  "bat-flick": {
    intro: "You're upside down. Never mind, I'll play anyway.",
    win: "Hang on, we won!",
  },
  "parrot-mango": { intro: "Who's a clever bird? Now you say it.", win: "Who's clever? You are!" },
  "kart-crimson": {
    intro: "I have no brakes. I never asked for any.",
    win: "Can somebody stop me?",
  },
  "kart-cobalt": {
    intro: "Crimson says he's faster. Crimson says a lot.",
    win: "Somebody tell Crimson!",
  },
  "canoe-cedar": {
    intro: "No engine, no noise. Just you, me and a small leak.",
    win: "Dry land! Nearly dry.",
  },
  "rocket-nova": { intro: "Ten, nine, eight... I can't wait. Go!", win: "We have lift-off!" },
  "jetski-wave": {
    intro: "Hold tight. I tried slow once. Never again.",
    win: "Soaked, and first!",
  },
  "sub-bubbles": { intro: "It's dark down there. You go first.", win: "Up for air!" },
  "yeti-boulder": {
    intro: "Nobody believes in me. Do you? It would help.",
    win: "They'll have to believe this!",
  },
  "goat-cliff": { intro: "I'm at the top already. Where are you?", win: "Nice view, isn't it?" },
  "hare-flurry": {
    intro: "I raced a tortoise once. I don't talk about it.",
    win: "And I never stopped for a nap!",
  },
  "camel-dune": {
    intro: "I had a drink on Monday. I'm fine until Friday.",
    win: "I'll drink to that!",
  },
  "meerkat-scout": {
    intro: "Somebody has to stand up and look. Today it's you.",
    win: "Nothing got past us!",
  },
  "lion-goldie": {
    intro: "I'm the king. Nobody tells me when to start. May I?",
    win: "This roar is for you!",
  },
  "zebra-dash": {
    intro: "Am I black or white? Tell me when we've finished.",
    win: "First across the stripes!",
  },
  "giraffe-treetop": {
    intro: "I can see the end from here. It looks lovely.",
    win: "I saw that coming!",
  },
  "monkey-tumble": {
    intro: "Whatever happens, that was not my banana skin.",
    win: "Bananas for everybody!",
  },
  "panda-mochi": {
    intro: "I've been eating since breakfast. It's still breakfast.",
    win: "Second breakfast!",
  },
  "tiger-ripple": { intro: "I'm hiding. You can't see me. Stop waving.", win: "You may look now!" },
  "sloth-sunday": { intro: "I'm coming. I said so on Thursday.", win: "Finished? Already?" },
  "star-twinkle": {
    intro: "I'm very far away. Wave, and I'll see it in years.",
    win: "I saw you from here!",
  },
  "ghost-boo": { intro: "Boo. Was that all right? I can do it louder.", win: "Boo-ray!" },
  "slime-jelly": {
    intro: "I wobble when I think. Look, I'm thinking.",
    win: "Wobble, wobble, won!",
  },
  "robot-tikk": {
    intro: "Good day. I have counted your fingers. Shall we begin?",
    win: "Joy: 100%!",
  },
  "dino-clover": { intro: "They say I'm extinct. Nobody told me.", win: "Still here!" },
  "unicorn-prism": {
    intro: "Yes, it's real. No, you can't hang your coat on it.",
    win: "You may hang a medal on it!",
  },
  "phoenix-flare": {
    intro: "If I burst into flames, carry on. It's normal.",
    win: "I'm on fire! As usual!",
  },
  "alien-zorp": {
    intro: "Your planet is very wet. I like it. What's a Tuesday?",
    win: "Wait till they hear at home!",
  },
  "knight-pip": {
    intro: "I'm brave! My knees are still learning.",
    win: "Even my knees were brave!",
  },
  "wizard-sage": {
    intro: "I had a spell for this. It's in my other hat.",
    win: "It was in this hat!",
  },
  "pirate-morgan": {
    intro: "X marks the spot. There is gravy on the X.",
    win: "Treasure! And some gravy.",
  },
  "mole-tunnels": {
    intro: "Is it sunny? Don't tell me. I like surprises.",
    win: "It was sunny! I could feel it!",
  },
  "firefly-glow": {
    intro: "I'm the light. If I go out, I'm only blinking.",
    win: "Lights on!",
  },
};
