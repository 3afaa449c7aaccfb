import { apiRequest, errorText } from "../../core/api.ts";
import type { LectureCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import type { CourseUnit, HallTopic, TownBuilding, TownRoom, TownSkill } from "../records.ts";
import { pressWords, setInterior } from "./rooms.ts";
import {
  type CourseChapter,
  chapterSlides,
  lessonSlides,
  type MacroskillLesson,
} from "./slides.ts";
import { stageOf } from "./stage.ts";

/** Ordinary halls: somebody explains on the stage, then asks. */
export function installLectures(town: TownContext): LectureCalls {
  const { calls, interior } = town;
  const show = stageOf(town);
  town.buildingKinds.hall = (building) => {
    enterHall(town, building);
    show(building);
    void openRooms(town, building.topic);
  };
  town.roomFields.skill = (room) => void calls.startLecture(room);
  town.modes.lecture = { act: () => calls.nextSlide() };

  // Where there is nothing to hear, an answer pad begins the questions.
  let onPad = 0;
  town.steps.inside.push((seconds) => {
    const isEmpty = interior.mode === "lecture" && interior.slides?.length === 0;
    const { x, z } = town.player;
    const isOn = town.pads.answers.some((pad) => Math.hypot(pad.x - x, pad.z - z) < 0.85);
    onPad = isEmpty && isOn ? onPad + seconds : 0;
    if (onPad > 0.5) void calls.startQuiz();
  });
  return {
    startLecture: (room) => startLecture(town, room),
    showSlide: () => showSlide(town),
    nextSlide: () => nextSlide(town),
  };
}

const tell = ({ calls }: TownContext, title: string, text: string) =>
  calls.paintScreen({ kind: "text", header: calls.cardHeader(), title, text });

const COME = "Take a seat, or come to the front.";

function enterHall(town: TownContext, building: TownBuilding) {
  const { calls, interior } = town;
  const { display } = building.topic;
  calls.setRoomKind("auditorium");
  calls.stepInside(building);
  interior.mode = "lobby";
  calls.teacherLine(`Welcome to ${display}. Come to the front — I will explain.`, 6, "wave");
  const text = `${COME} Choose a session on the pads by the door; the first one starts by itself.`;
  tell(town, display, text);
}

/** The skills of the topic on the pads, the chapter about it first. */
async function openRooms(town: TownContext, topic: HallTopic) {
  const { calls, visit } = town;
  const skills = topic.skills.length > 0 ? topic.skills : await skillsOf(topic.id);
  if (town.disposed || town.visit !== visit) return;
  const rooms: TownRoom[] = skills.map(({ id, label }) => ({ id, label }));
  const { unit } = topic;
  const [first, ...others] = rooms;
  if (unit?.hasChapter && first) {
    const label = `📖 ${unit.chapterTitle || unit.unitTitle}`;
    rooms.unshift({ id: first.id, label, chapter: unit, alternates: others.slice(0, 5) });
    const where = `Unit ${unit.unitIndex} of ${unit.unitCount} in ${unit.courseTitle}: "${unit.unitTitle}".`;
    const pads = "The first pad is the chapter; the others are its skills.";
    tell(town, topic.display, `${where} ${COME} ${pads}`);
  }
  calls.showRoomPads(rooms);
  if (rooms[0]) void calls.startLecture(rooms[0]);
}

async function startLecture(town: TownContext, room: TownRoom) {
  const { calls, interior, settings, visit } = town;
  const { chapter: unit } = room;
  // While the lesson is on its way, an action would skip it unseen.
  const begun = { slides: null, slide: 0, chapter: null, lessonError: null };
  setInterior(town, begun, { room, mode: "lecture", quiz: null, unstick: null });
  // Questions come while the child listens.
  calls.roomFeed(room);
  tell(town, room.label, `${settings.teacherName} is finding the ${unit ? "chapter" : "lesson"}…`);
  const found = await (unit ? chapterOf(unit) : lessonOf(room)).catch((reason) => {
    return { slides: [], lessonError: errorText(reason) };
  });
  if (town.disposed || town.visit !== visit || interior.room !== room) return;
  if (interior.mode !== "lecture") return;
  setInterior(town, found);
  const { lessonError } = interior;
  if (!lessonError) return showSlide(town);
  const pads = "Step onto an answer pad to try the questions instead.";
  tell(town, "The lesson did not arrive", `${lessonError.replace(/\.$/, "")}. ${pads}`);
}

function showSlide(town: TownContext) {
  const { calls, interior } = town;
  const { building, roomKind, chapter, slides, slide } = interior;
  if (!slides) return;
  const own = slides[slide];
  if (!own) {
    const pads = "step onto an answer pad to try the questions instead.";
    return tell(town, "No slides yet", `This lesson has no slides yet — ${pads}`);
  }
  const isBook = roomKind === "library";
  const place = `${slide + 1} of ${slides.length}`;
  const isLast = slide === slides.length - 1;
  const next = isLast ? "for the questions" : isBook ? "to turn the page" : "for the next slide";
  calls.paintScreen({
    kind: isBook ? "book" : "slide",
    header: calls.cardHeader(),
    ...own,
    footer: `${isBook ? "page " : ""}${place} · ${pressWords(town)} ${next}`,
  });
  const { title, text } = own;
  if (chapter) calls.teacherLine(title, 14, "talk", text);
  else calls.teacherLine(text.length <= 120 ? text : title, 9);
  if (!building || !isLast) return;
  building.lastSlide = true;
  calls.questProgress("learn", building, 1);
}

/** The next one, and after the last the questions. */
function nextSlide(town: TownContext) {
  const { interior, calls } = town;
  if (!interior.slides) return;
  if (interior.slide >= interior.slides.length - 1) return void calls.startQuiz();
  interior.slide += 1;
  showSlide(town);
}

const part = encodeURIComponent;

const skillsOf = (topicId: string): Promise<TownSkill[]> =>
  apiRequest<{ skills?: TownSkill[] }>("GET", `/macroskill/${part(topicId)}/skills`).then(
    ({ skills }) => skills ?? [],
    () => [],
  );

const lessonOf = async ({ id }: TownRoom) => {
  const lesson = await apiRequest<MacroskillLesson>("GET", `/lesson/macroskill/${part(id)}`);
  return { slides: lessonSlides(lesson) };
};

async function chapterOf({ courseId, unitId }: CourseUnit) {
  const path = `/course/${part(courseId)}/unit/${part(unitId)}`;
  const { chapter } = await apiRequest<{ chapter?: CourseChapter | null }>("GET", path);
  if (!chapter) throw new Error("This chapter is not served yet");
  return { chapter, slides: chapterSlides(chapter) };
}
