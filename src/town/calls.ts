import type { QuestionFeed } from "../arcade/feed/questionFeed.ts";
import type { Plate, Sign } from "../stage3d/kit/writing.ts";
import type { HeroCityStatus } from "./heroCity/records.ts";
import type { RoomKind } from "./inside/furniture.ts";
import type { PeopleStatus } from "./people/people.ts";
import type { ScreenCard, TownBuilding, TownFrame, TownRoom } from "./records.ts";

// What the modules of a town offer each other. Each gives all of its own when it is put in (`modules.ts`).

/** A sign of the hall, at its place in the world. */
export type HallSign = [text: string, plate: Plate, at: Omit<Sign, "size">];

export interface HallCalls {
  setRoomKind(kind: RoomKind): void;
  paintScreen(card: ScreenCard): void;
}

export interface SignCalls {
  /** Signs in the hall, under a name: those that had it before are taken away. */
  hangInside(name: string, signs: HallSign[]): void;
}

/** Going in and out. */
export interface DoorCalls {
  stepInside(building: TownBuilding): void;
  leaveBuilding(): void;
  showRoomPads(rooms: TownRoom[], prefix?: string): void;
  openRoom(room: TownRoom): void;
  cardHeader(): string;
}

export interface QuizCalls {
  /** The feed of a room: one for the whole visit, whoever asks first. */
  roomFeed(room: TownRoom): QuestionFeed;
  /** One that knows nothing of what was asked before. */
  newFeed(room: TownRoom): QuestionFeed;
  startQuiz(): Promise<void>;
  answerOption(index: number): void;
  /** Shows the open question again, with other words below it. */
  paintQuestion(footer: string): void;
  fetchUnstickHint(): Promise<void>;
}

export interface LectureCalls {
  startLecture(room: TownRoom): Promise<void>;
  showSlide(): void;
  nextSlide(): void;
}

export interface SheetCalls {
  nextSheetQuestion(): Promise<void>;
  sheetAnswered(ok: boolean): void;
  standUp(): void;
}

export interface FrameCalls {
  openFrame(frame: TownFrame): HTMLIFrameElement;
  closeFrame(isOver?: boolean): void;
}

export interface PeopleCalls {
  teacherLine(text: string, seconds?: number, gesture?: "talk" | "wave", spoken?: string): void;
  companionLine(text: string, seconds?: number): void;
  companionName(): string;
  /** What is open has changed. */
  refreshQuestPanel(): void;
  questProgress(kind: "visit" | "learn" | "tour" | "answer", at: TownBuilding, n: number): void;
  narratePlinth(): boolean;
  walkerDirections(): boolean;
  switchAvatar(id: string): Promise<boolean>;
  /** For this visit; the button's choice is kept. */
  setVoice(isOn: boolean): void;
  peopleStatus(): PeopleStatus;
}

/** Only Hero City has these: whoever calls them asks whether they are there. */
export interface HeroCalls {
  /** Where the child was sent, besides the quest: a white light stands over it. */
  goal(): TownBuilding | null;
  choosePower(id: string): Promise<void>;
  endHeroGame(report: boolean): void;
  /** What the child could use on the question, by its name. */
  instrument(): string | null;
  useInstrument(): void;
  /** Told of every answer on the pads, after it was counted. */
  settleClue(ok: boolean): void;
  /** Brings the next clue at once; false where none is on its way. */
  hurryClue(): boolean;
  heroCityStatus(): HeroCityStatus;
}

export type TownCalls = HallCalls &
  SignCalls &
  DoorCalls &
  QuizCalls &
  LectureCalls &
  SheetCalls &
  FrameCalls &
  PeopleCalls &
  Partial<HeroCalls>;
