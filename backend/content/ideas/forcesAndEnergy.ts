import type { Ideas } from "./types.ts";

export const forcesAndEnergyIdeas: Ideas = {
  "pushes-and-pulls": {
    hook: "Your toy car stands still. Say “Go!” It does not go. What does it need?",
    told: [
      "It needs a push! A push moves things away from you. You push a pram, a swing and a doorbell.",
      "A pull brings things closer. You pull up your socks, and you pull a carrot out of the ground.",
    ],
    shows: ["👉 a push | 🔔 a doorbell", "🧦 pull | 🥕 pull"],
    ask: [
      "You open a drawer. Push or pull?",
      "Pull!",
      "It comes towards you. To close it, you push.",
    ],
    mistake: [
      "Things stop because they are tired.",
      "Something slows them down: the floor rubs against the wheels.",
    ],
    recap: "Away is a push. Closer is a pull.",
  },
  magnets: {
    hook: "A magnet picks up a nail, but not a gold ring. Yet both are metal!",
    told: [
      "Magnets only pull a few metals. Iron is the main one, and steel is mostly iron. Gold, copper and aluminium do not care.",
      "Every magnet has two ends: a north pole and a south pole. A north and a south pole pull each other. Two north poles push each other away, and so do two south poles.",
      "You can feel it before they touch. A magnet even works through paper, water or your hand.",
    ],
    shows: [
      "🧲 pulls | 📎 steel | 🥇 not gold",
      "🧲 north | 🧲 south",
      "🧲 a magnet | 📄 paper | 📎 a clip",
    ],
    picture: {
      kind: "venn",
      params: { a: "metal", b: "sticks to a magnet", onlyA: 3, both: 2, onlyB: 0 },
      says: "Gold, copper, aluminium, iron and steel are five metals. Only iron and steel stick to a magnet.",
    },
    ask: [
      "You break a bar magnet in half. What do you get?",
      "Two magnets.",
      "Each half has a north and a south pole again.",
    ],
    mistake: [
      "Magnets pull all metals.",
      "Try a drink can: most are of aluminium, and nothing happens.",
    ],
    recap: "Iron and steel stick. Different poles pull, equal poles push.",
  },
  "light-and-shadows": {
    hook: "Go into a room without windows and shut the door. Wait. Will your eyes get used to it, so that you can see?",
    told: [
      "No. Where there is no light at all, nobody sees anything. We see things because light bounces off them into our eyes.",
      "Light comes from a light source: the Sun, a lamp, a flame, a firefly. The Moon is none. It only reflects the light of the Sun.",
      "Light travels in straight lines. Your body blocks it, and behind you there is a dark place with your shape: your shadow.",
    ],
    shows: [
      "💡 light | 🍎 bounces off | 👀 you see it",
      "☀️ the Sun | 🕯️ a flame | 🌕 only reflects",
      "☀️ light | 🧍 you | ⬛ your shadow",
    ],
    ask: [
      "You walk away from a torch that stands on the floor. Does your shadow on the wall grow or shrink?",
      "It shrinks.",
      "Close to the torch you block more of its light.",
    ],
    mistake: [
      "A shadow is something that you carry with you.",
      "It is only a place that the light does not reach.",
    ],
    recap: "Source, straight on, bounce, eye. Where it is blocked there is shadow.",
  },
  sound: {
    hook: "Put your fingers on your throat and hum. Something tickles! What is it?",
    told: [
      "Your voice makes your throat shake. Such quick shaking is called vibration, and every sound begins with one: a drum skin, a string, a bell.",
      "The shaking thing shakes the air, the air shakes your eardrum, and your brain hears a sound.",
      "Fast vibrations sound high and slow ones sound low. Strong vibrations sound loud and weak ones sound quiet.",
    ],
    shows: [
      "🥁 a drum | 🎸 a string | 🔔 a bell",
      "🥁 shakes | 💨 the air | 👂 your ear",
      "🐭 high | 🐻 low",
    ],
    ask: [
      "Space is empty. Could you hear a rocket explode there?",
      "No.",
      "There is no air to carry the vibration to you.",
    ],
    mistake: [
      "High and loud are the same.",
      "A mouse squeaks high and quietly. A lorry rumbles low and loudly.",
    ],
    recap: "It vibrates, the air passes it on, you hear it.",
  },
  "simple-circuits": {
    hook: "A cell, a bulb and one wire. The bulb stays dark. Add a second wire, and it shines! Why does it need two?",
    told: [
      "Electricity has to go round. It leaves the cell at one end, flows through the bulb, and comes back to the other end. This loop is a circuit.",
      "Wherever the loop has a gap, everything stops. A switch is a gap that you can open and close.",
      "Metals let electricity through: they are conductors. Plastic and wood stop it: they are insulators. That is why a cable is metal inside and plastic outside.",
    ],
    shows: ["🔋 out | 💡 through | 🔋 and back", "", "🔑 metal: yes | 🚪 wood: no"],
    picture: {
      kind: "circuit-diagram",
      params: { components: ["cell", "bulb"] },
      says: "Put your finger on the cell and go all the way round. There is no gap, so the bulb shines.",
    },
    ask: [
      "You bridge a gap in the circuit with a coin. What happens?",
      "The bulb lights up.",
      "The coin is of metal, and the loop is complete again.",
    ],
    mistake: [
      "The bulb uses the electricity up, so nothing comes back.",
      "All that flows in flows out again. The bulb only takes energy from it.",
    ],
    recap: "Round and round without a gap, and with a cell in it.",
  },
  "brighter-bulbs": {
    hook: "Three bulbs in a row glow like tired fireflies. You want light! You may change one thing. Which?",
    told: [
      "You could add a cell. Cells push the current round. More cells give a higher voltage, and the bulbs become brighter.",
      "Or you could take out a bulb. Every bulb makes it harder for the current to flow. Fewer bulbs in the loop, more light in each.",
      "To plan it, scientists draw circuits with symbols that everybody knows: a circle with a cross for a bulb, a long and a short line for a cell.",
    ],
    shows: [
      "🔋🔋 more push | 💡 brighter",
      "🔋 the same | 💡💡 less light in each",
      { kind: "circuit-diagram", params: { components: ["cell", "bulb"] } },
    ],
    ask: [
      "You add a cell and a bulb to one cell and one bulb. How bright are they?",
      "As before.",
      "Twice the push, and twice as much in its way.",
    ],
    mistake: [
      "The first bulb gets the most, and the last gets what is left.",
      "The current is the same everywhere in a loop, so equal bulbs shine equally.",
    ],
    recap: "More cells: brighter. More bulbs in the loop: dimmer.",
  },
  "gravity-and-friction": {
    hook: "On the Moon, an astronaut dropped a hammer and a feather at the same time. They landed together!",
    told: [
      "Gravity pulled at both. It pulls everything towards the ground, on the Moon and on the Earth.",
      "On the Earth the feather would be late, because of the air. Whatever moves has to push air aside, and the air pushes back. That is air resistance. In water it is water resistance.",
      "Where two things rub against each other, there is friction. It wears out your shoes, but without it you would slip at every step.",
    ],
    shows: [
      "🔨 a hammer | 🌕 on the Moon | 🐦 a feather",
      "💨 air pushes back | 🐟 so does water",
      "👟 friction",
    ],
    ask: [
      "Where do you want friction on a bicycle, and where not?",
      "At the brakes and tyres, not in the chain.",
      "Brakes have to grip. The chain should run, so it gets oil.",
    ],
    mistake: [
      "Heavy things fall faster.",
      "Drop a full bottle and an empty one. They land together. Only where air slows one of them down is there a difference.",
    ],
    recap: "Gravity pulls down. Friction and resistance slow you down.",
  },
  "measuring-speed": {
    hook: "A cheetah runs 100 metres in about six seconds. You run 60 metres in twelve. How can you compare that?",
    told: [
      "Make it fair: how far does each get in one second? Share the distance out over the time. You: 60 ÷ 12 = 5 metres each second. The cheetah: about 17.",
      "So speed = distance ÷ time. If you know the speed, you can turn it round: distance = speed × time.",
      "In a distance–time graph you can see it. The steeper the line, the faster. A flat line means standing still.",
    ],
    shows: ["🏃 5 m each second | 🐆 17 m each second"],
    picture: {
      kind: "graph",
      params: {
        kind: "line",
        xs: [0, 4, 8, 12],
        ys: [0, 20, 40, 60],
        xLabel: "seconds",
        yLabel: "metres",
      },
      says: "This is your run: 60 metres in 12 seconds. The cheetah's line would be much steeper.",
    },
    ask: ["A train goes 30 m/s for 20 s. How far?", "600 m", "30 metres each second, 20 times."],
    mistake: [
      "A flat line means moving at a steady speed.",
      "The distance does not grow there. Nothing moves.",
    ],
    recap: "Speed is the distance in one second.",
  },
  "density-and-floating": {
    hook: "Which is heavier, a kilo of feathers or a kilo of lead? Neither. So why does everybody say lead?",
    told: [
      "They think of equal pieces. A cubic centimetre of lead weighs 11.3 g, and one of wood less than 1 g. This is called density: mass ÷ volume.",
      "Water has a density of 1 g/cm³. Solid things with less float, and things with more sink.",
      "A steel ship floats because it is hollow. Steel and air together have less density than water. Fill it with water, and down it goes.",
    ],
    shows: ["🔩 lead: 11.3 g | 🚪 wood: less than 1 g", "🍎 floats | 🔑 sinks", "🚢 steel and air"],
    ask: ["A stone has 60 g and 20 cm³. What is its density?", "3 g/cm³", "60 ÷ 20 = 3. It sinks."],
    mistake: [
      "Half a bar of chocolate has half the density.",
      "Half the mass and half the volume: the density is the same.",
    ],
    recap: "How heavy is one cubic centimetre? Compare that with water.",
  },
  resistance: {
    hook: "Think of a water slide. What makes more water come down? A higher slide, or a wider one.",
    told: [
      "In a circuit the height is the voltage, in volts. It pushes. What flows is the current, in amps.",
      "Every part is a narrow place that holds the current back. That is its resistance, in ohms. A long, thin wire has more of it than a short, thick one.",
      "They belong together: voltage = current × resistance. Twice the voltage drives twice the current through the same wire.",
    ],
    shows: ["🎢 higher: more volts | 🌊 more water: more amps"],
    picture: {
      kind: "formula-triangle",
      params: { top: "voltage", left: "current", right: "resistance", solveFor: "top" },
      says: "Cover what you want to know. The other two show you whether to multiply or to divide.",
    },
    ask: ["12 V, 4 Ω. What current flows?", "3 A", "12 ÷ 4 = 3."],
    mistake: [
      "Voltage flows through the wire.",
      "Current flows. Voltage is the push between two points.",
    ],
    recap: "V = I × R: the push is the flow times what is in its way.",
  },
  "series-and-parallel": {
    hook: "In an old chain of fairy lights one bulb breaks, and all go out. In your kitchen one lamp breaks, and the fridge goes on. What is different?",
    told: [
      "The old lights are in series, all in one loop. There is one way for the current. A gap anywhere stops it, and the bulbs have to share the voltage.",
      "At home everything is in parallel: each lamp has a branch of its own. Each gets the full voltage and its own switch.",
      "The current splits up at a junction and comes together again. What flows in must flow out: 2 A and 3 A in the branches make 5 A at the battery.",
    ],
    shows: ["🎄 one loop", "🏠 a branch for each"],
    picture: {
      kind: "circuit-diagram",
      params: { components: ["cell", "bulb", "bulb"] },
      says: "Two bulbs in series. There is only one way round. When one bulb breaks, the way is cut.",
    },
    ask: [
      "Three equal lamps in series at 12 V. What does each get?",
      "4 V",
      "They share the voltage: 12 ÷ 3.",
    ],
    mistake: [
      "Each new parallel lamp makes the others dimmer.",
      "Each has the full voltage. The battery has to deliver more current and is empty sooner.",
    ],
    recap: "Series: same current, shared voltage. Parallel: same voltage, shared current.",
  },
  "energy-and-power": {
    hook: "A biscuit holds about as much energy as you need to climb a tower of 500 metres. Where is it hiding?",
    told: [
      "Energy is kept in stores. Food and fuel have a chemical store. Moving things have a kinetic one, high things a gravitational one, stretched things an elastic one, hot things a thermal one.",
      "It is never lost. It only moves from store to store. But some always ends up where nobody can use it, mostly as heat. Efficiency = useful energy ÷ all that went in.",
      "Power says how fast it goes. One watt is one joule each second: energy = power × time.",
    ],
    shows: ["🍞 food | 🏃 moving | ⛰️ high up | 🔥 hot"],
    ask: [
      "A 60 W lamp burns for 10 s. How much energy is that?",
      "600 J",
      "60 joules each second, 10 times.",
    ],
    mistake: [
      "When a battery is flat, its energy is gone.",
      "It has moved: into light, sound and warmth around you.",
    ],
    recap: "Energy moves from store to store. Power is how fast.",
  },
  waves: {
    hook: "In a stadium the wave runs round the whole ground. But everybody is still in their own seat!",
    told: [
      "That is what waves do. They carry energy, and the stuff that they pass through stays where it is.",
      "Fans go up and down while the wave goes sideways: a transverse wave, like light or a shaken rope. In sound, the air moves to and fro along the way: a longitudinal wave.",
      "The wavelength is the distance from crest to crest. The frequency is how many pass each second. Multiply them and you have the speed.",
    ],
    shows: ["🌊 energy travels", "🏟️ up and down | 🔊 to and fro"],
    ask: [
      "5 waves pass each second, and each is 2 m long. How fast are they?",
      "10 m/s",
      "5 × 2 m go past each second.",
    ],
    mistake: [
      "Waves carry the water to the beach.",
      "A gull on the sea bobs up and down, and the waves pass under it.",
    ],
    recap: "Energy travels, the stuff stays. Speed = frequency × wavelength.",
  },
  "equations-of-motion": {
    hook: "A car at 20 mph stops within the length of three cars. At 40 mph it needs six, doesn't it?",
    told: [
      "It needs nine. The braking distance grows with the square of the speed. Equations of motion let you work that out.",
      "First write down what you know: u the speed at the start, v at the end, a the acceleration, t the time, s the distance. Then choose the equation that has what you know and what you want, and nothing else.",
      "v = u + at, s = ut + ½at², v² = u² + 2as. They hold as long as the acceleration does not change. Force gives you the acceleration: F = ma.",
    ],
    shows: ["🚗 stops | 🚗💨 twice as fast: 4 times as far"],
    ask: ["From rest at 3 m/s² for 4 s. How far?", "24 m", "s = ½ × 3 × 16."],
    mistake: [
      "Slowing down has a positive acceleration.",
      "It points against the movement, so give it a minus.",
    ],
    recap: "List u, v, a, t, s. Pick the equation that fits. Mind the signs.",
  },
  photons: {
    hook: "Bright red light cannot free a single electron from zinc. Faint ultraviolet light does it at once. If light were only a wave, that would make no sense.",
    told: [
      "Einstein explained it in 1905. Light comes in packets, called photons. Each has an energy that depends on its frequency only: E = hf.",
      "An electron takes one photon, all or nothing. To leave the metal it has to pay a price, the work function. What is left over becomes its kinetic energy.",
      "Brighter light means more photons, not stronger ones. If one is too weak, a million are too weak.",
    ],
    shows: ["☀️ in packets"],
    ask: [
      "A photon of 5 eV hits a metal with a work function of 3 eV. What is the most that the electron keeps?",
      "2 eV",
      "5 − 3 = 2.",
    ],
    mistake: [
      "With patience, red light would do it too.",
      "Electrons do not save up. Each photon pays alone.",
    ],
    recap: "Photon energy = price to leave + what the electron keeps.",
  },
};
