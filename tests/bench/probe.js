// Runs in the page before the app: marks in the trace when something is drawn, and counts what the
// app starts and does not end.

window.whenDrawn = (isThere) =>
  new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!isThere()) return;
      observer.disconnect();
      window.untilDrawn().then(resolve);
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  });

const main = () => document.getElementById("zq-main");
window.nextUp = () => main()?.querySelector('[aria-label="Next up"] button');
window.isWaiting = () =>
  !main()?.textContent.trim() ||
  [...main().querySelectorAll("[role=status]")].some((words) => /…$/.test(words.textContent));

window.firstDrawn = window.whenDrawn(() => document.querySelector("form input") || window.nextUp());

/** Presses a control, and waits until what it leads to is drawn. */
window.pressUntil = (control, isThere) => {
  const drawn = window.whenDrawn(isThere);
  performance.mark("pressed");
  control.click();
  return drawn;
};

const intervals = new Set();
const sounds = new Set();
window.running = () => ({
  intervals: intervals.size,
  sounds: [...sounds].filter(({ state }) => state !== "closed").length,
});

const { setInterval, clearInterval, AudioContext } = window;
window.setInterval = (...given) => {
  const id = setInterval(...given);
  intervals.add(id);
  return id;
};
window.clearInterval = (id) => {
  intervals.delete(id);
  clearInterval(id);
};
window.AudioContext = class extends AudioContext {
  constructor(...given) {
    super(...given);
    sounds.add(this);
  }
};

/** Waits until the worker has all that the app needs without a network. */
window.untilKept = async () => {
  const { chunks } = await (await fetch("/assets.json")).json();
  const isKept = async (path) => Boolean(await caches.match(path));
  while (!(await Promise.all(["/", ...chunks].map(isKept))).every(Boolean)) {
    await new Promise((done) => setTimeout(done, 100));
  }
};

window.buttonOf = (words) =>
  [...main().querySelectorAll("button")].find((button) => button.textContent.startsWith(words));

/** Waits for the next frame. */
window.untilDrawn = () =>
  new Promise((resolve) => {
    requestAnimationFrame(() =>
      setTimeout(() => {
        performance.mark("drawn");
        resolve();
      }),
    );
  });

/** Types into the field that has the focus. */
window.typeUntilDrawn = (letters) => {
  performance.mark("pressed");
  document.execCommand("insertText", false, letters);
  return window.untilDrawn();
};

const isBuilding = (page) => {
  const root = page.getElementById("root");
  return !root?.firstChild || /(Building the world|Loading)…/.test(root.textContent);
};

window.cardOf = (title) =>
  [...main().querySelectorAll("button strong")]
    .find(({ textContent }) => textContent === title)
    ?.closest("button");

/** Opens a story game, looks at its card for a moment, presses Play, and waits for the first picture. */
window.playUntilDrawn = async (title, moment) => {
  const until = async (find) => {
    while (!find()) await new Promise((done) => setTimeout(done, 10));
    return find();
  };
  const buttons = () => [...document.querySelectorAll("[role=dialog] button")];
  window.__arcade3d = undefined;
  window.cardOf(title).click();
  const play = await until(() => buttons().find(({ textContent }) => textContent === "▶ Play"));
  await new Promise((done) => setTimeout(done, moment));
  performance.mark("pressed");
  play.click();
  await until(() => {
    const frame = document.querySelector("[role=dialog] iframe");
    return window.__arcade3d && !(frame && isBuilding(frame.contentDocument));
  });
  await window.untilDrawn();
};

// Without a graphics card shaders take seconds. Where nobody can ask whether they are done, they are waited for
// in a task, which counts with what the processor did in it.
const { getExtension } = WebGL2RenderingContext.prototype;
WebGL2RenderingContext.prototype.getExtension = function (name) {
  return name === "KHR_parallel_shader_compile" ? null : getExtension.call(this, name);
};
