import { SPACES, type SpaceName } from "../../core/facts/spaces.ts";
import type { WorldEntry } from "./types.ts";

type Lab = Omit<WorldEntry, "emblem" | "iframe" | "sim" | "built"> & { id: SpaceName };

/** Benches to try things on: nothing is asked, much can be found out. */
const ROWS: Lab[] = [
  {
    id: "liftlogic",
    title: "Lift Logic",
    story:
      "This lift goes to everybody who calls it. People get in. Nobody has ever got out, because nobody has told the lift to let them. Write down what it should do, line by line, press Apply, and watch the queue.",
    controls: "type the program, press Apply",
    answers: "what the lifts do",
    pressure: "nothing but queues",
    cast: "people who only want to get out",
    world: "a house, a school, an office, a tower",
  },
  {
    id: "mayorsdesk",
    title: "Mayor's Desk",
    story:
      "You have been elected. There is nobody here yet, which made it easier. Lay a road, put up some houses, and find out what people want: power, work, clean air, and less tax to pay for it. When they are unhappy they move out, and take their tax along.",
    controls: "click a tool, click the map; menus for budget and speed",
    answers: "who moves in, and who moves out",
    pressure: "none - a desk, and a budget",
    cast: "the mayor, and everybody else",
    world: "an empty map",
  },
  {
    id: "soundlab",
    title: "Sound Lab",
    story:
      "An orchestra starts with everybody playing the same note, and it is the only time they agree. Here you can see the note. Stretch its wave and it sinks, squeeze it and it squeaks. Put two together and some of them get on.",
    controls: "press keys, drag the slider, click play",
    answers: "what you hear, and the wave of it",
    pressure: "none — this one is a studio, not a race",
    cast: "two tones",
    world: "a studio",
    subject: "music",
  },
  {
    id: "logo",
    title: "Turtle Logo",
    story:
      "The turtle draws a line wherever it goes, and it goes wherever you say. It does not know what a house is. It knows forward, and it knows right. Tell it the rest, and if the house falls over, you turned too far.",
    controls: "type Logo in the box, press Run",
    answers: "what the turtle draws",
    pressure: "none - the turtle has time",
    cast: "a turtle with a pen",
    world: "a sheet of paper",
    subject: "computing",
  },
  {
    id: "pyturtle",
    title: "Python Turtle",
    story:
      "The turtle has learnt a second language, the one that grown-up programs are written in. It still only draws where it walks. Ask it for one petal, then ask it for that thirty-six times. Skulpt (MIT) runs the Python; nothing leaves the page.",
    controls: "edit the Python, press Run (Ctrl+Enter)",
    answers: "what the turtle draws, and what it complains about",
    pressure: "none - a mistake tells you its line",
    cast: "a turtle that has been to school",
    world: "a sheet of paper",
    subject: "computing",
  },
  {
    id: "geoboard",
    title: "Geometry Board",
    story:
      "Draw a triangle and pull at a corner. The area changes, or it doesn't, and after a while you know when. There are circles, there is a ruler that measures by itself, and nothing has to be rubbed out. You take hold of it and move it.",
    controls: "pick a tool, click the board; Move drags a point",
    answers: "the lengths, areas and angles beside the board",
    pressure: "none - a board",
    cast: "points that can be pulled",
    world: "a board of squares",
  },
  {
    id: "datasheet",
    title: "Data Sheet",
    story:
      "The school fair is over, and somebody has to find out which stall paid for the others. It is all there, in rows. Sort it, add it up, draw it as a pie. When you change one number, everything that hangs on it changes too.",
    controls: "click a cell, type a value or =FORMULA, press Enter",
    answers: "what the cells work out",
    pressure: "none - the fair was yesterday",
    cast: "a treasurer",
    world: "a sheet with the fair, and one with the weather",
    subject: "computing",
  },
  {
    id: "elements",
    title: "Element Explorer",
    story:
      "Everything you have ever touched is made of what is on this table, and most of it of a dozen. Heat the table, and watch the metals melt one after the other. One was liquid before you started. One holds out to the end.",
    controls: "click an element; colour by block, state or shells",
    answers: "what the table shows of each element",
    pressure: "none - though it gets hot",
    cast: "a hundred and eighteen elements",
    world: "the periodic table",
  },
  {
    id: "lifelab",
    title: "Life Lab",
    story:
      "Paint a few cells and press Play. There are only two or three rules, and none of them says blink, or fly, or eat that. The cells do it all the same. Most things you paint will die out. One will set off across the grid, and it won't come back.",
    controls: "paint cells, press Play; click a pattern, then the grid",
    answers: "what becomes of your cells",
    pressure: "none - a grid",
    cast: "cells",
    world: "a grid where time goes in steps",
  },
  {
    id: "physicslab",
    title: "Physics Lab",
    story:
      "Drop a heavy ball and a light one on the Moon, and bet with somebody first. There is a cannon here as well, a ramp, and two trolleys that may crash as often as you like. Nobody has to tidy up. It falls back into place.",
    controls: "pick a tool, click the stage; Drag pulls or throws",
    answers: "what the bench measures",
    pressure: "none - things may break",
    cast: "balls, boxes and trolleys",
    world: "a bench on Earth, or on the Moon",
  },
  {
    id: "beatlab",
    title: "Beat Lab",
    story:
      "Click a few squares, press Play, and it has a beat. Move one square, and it has another, and your foot has noticed before you did. At the side it says how many times a second each row shakes the air. Some of those numbers like each other.",
    controls: "click cells, press Play; the rows show their hertz",
    answers: "what you hear, and the hertz beside it",
    pressure: "none — this one is a studio, not a race",
    cast: "a drum and some notes",
    world: "a studio",
    subject: "music",
  },
  {
    id: "orrery",
    title: "Orrery",
    story:
      "On Mercury you would have had dozens of birthdays by now. On Neptune you would still be waiting for the first. Let the planets run and see why, or press the button that shows how far apart they really are, and try to find them again.",
    controls: "click a planet; drag the speed; toggle true distances",
    answers: "what the planets do, and what is written beside them",
    pressure: "none - it takes them years",
    cast: "eight planets and a sun",
    world: "the solar system, on a table",
  },
  {
    id: "fractions",
    title: "Fraction Wall",
    story:
      "This wall is built of one brick, then of two halves, then of three thirds, and so on down. So you can see what people argue about: whether three quarters is more than two thirds. Light the bricks up and look along the edge.",
    controls: "click bricks; type a fraction, press Place",
    answers: "how long the lit bricks are",
    pressure: "none - a wall",
    cast: "bricks",
    world: "a wall, and a line of numbers",
  },
  {
    id: "atlas",
    title: "Atlas",
    story:
      "One country looks like a boot. Another is so long that its two ends hardly share the weather. Press any of them to find out who it is, mark two places, and the map tells you how far it would be to go. It doesn't mention the sea.",
    controls: "hover names a country; click reads a place; two clicks measure",
    answers: "what the map says of a place",
    pressure: "none - a map",
    cast: "every country",
    world: "the world",
  },
  {
    id: "circuits",
    title: "Circuit Bench",
    story:
      "There is a battery, there is a bulb, there are wires, and it is dark. Somewhere there is a gap. Close it, and you can go on: a switch, a second bulb, a night light that never quite goes out. What you can't get here is a shock.",
    controls: "pick a part, click two pegs; click a switch to flip it",
    answers: "what the bulbs and the meters say",
    pressure: "none - a bench",
    cast: "a battery and what hangs on it",
    world: "a board with pegs",
  },
  {
    id: "clockwork",
    title: "Clock Lab",
    story:
      "Take hold of the hands and it is night. Push them on and the sun comes up, because here the sky goes by the clock and not the other way round. Find out when the film begins, when the cake is done, and when both hands make one straight line.",
    controls: "drag the hands or type a time",
    answers: "where the hands stand",
    pressure: "none - the time is yours",
    cast: "two hands and a sun",
    world: "a clock with a sky of its own",
  },
  {
    id: "pondlife",
    title: "Pond Life",
    story:
      "Everything in this pond eats something else in it, and so far it has worked out. Then you come along, with sliders. More light, more food, a month of snow. The water turns as green as pea soup, and the perch come up and look at you.",
    controls:
      "sliders for nutrients and light; experiments on the right; the graph reads the pond back",
    answers: "what the graph says of the pond",
    pressure: "none - though the perch mind",
    cast: "algae, water fleas, small fish, perch",
    world: "a pond, seen from the side",
  },
  {
    id: "pulselab",
    title: "Pulse Lab",
    story:
      "Here is a heart, and you may make it run upstairs. It belongs to nobody, so it never complains, it only gets faster. Make it fit, make it old, let it sleep. Then put two fingers on your own wrist and compare.",
    controls: "pick an activity; fitness and age sliders; the experiments run themselves",
    answers: "what the monitor says",
    pressure: "none - for you",
    cast: "a heart",
    world: "a monitor that beeps",
  },
  {
    id: "chancelab",
    title: "Chance Lab",
    story:
      "A coin has come down heads seven times, and everybody feels that it owes them a tail. It has no idea. Throw it again, or throw it a hundred times at one press, and watch what luck looks like from further away. There are dice as well, and a stall that you should not play at.",
    controls: "pick an experiment; Throw, x10, x100",
    answers: "the tally, and the theory beside it",
    pressure: "none - you can't lose anything here",
    cast: "a coin without a memory, dice, a spinner",
    world: "a table at a fair",
  },
];

export const LAB_WORLDS: WorldEntry[] = ROWS.map((lab) => ({
  ...lab,
  emblem: SPACES[lab.id].emoji,
  iframe: true,
  sim: true,
  built: true,
}));
