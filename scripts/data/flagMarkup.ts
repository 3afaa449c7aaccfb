/** One shape of a flag: what to paint, and where its own measures lie in the flag. */
export interface Shape {
  colour: string;
  /** Of a line; 0 for a filled shape. */
  width: number;
  path: string;
  matrix: readonly number[];
}

interface Markup {
  width: number;
  shapes: Shape[];
}

/** Runs in a browser, which knows what a drawing's styles, groups and copies come to. */
export function readMarkup(markup: string): Markup {
  document.body.innerHTML = markup.slice(markup.indexOf("<svg"));
  const svg = document.querySelector("svg")!;
  const own = (name: string) => Number.parseFloat(svg.getAttribute(name) ?? "");
  if (!svg.getAttribute("viewBox")) {
    svg.setAttribute("viewBox", `0 0 ${own("width")} ${own("height")}`);
  }
  const { width, height } = svg.viewBox.baseVal;
  svg.setAttribute("width", String((40 * width) / height));
  svg.setAttribute("height", "40");

  for (let use = svg.querySelector("use"); use; use = svg.querySelector("use")) {
    const id = (use.getAttribute("href") ?? use.getAttribute("xlink:href") ?? "").slice(1);
    const group = document.createElementNS("http://www.w3.org/2000/svg", "g");
    for (const { name, value } of use.attributes) {
      if (!/href|^(x|y|width|height)$/.test(name)) group.setAttribute(name, value);
    }
    const place = ["x", "y"].map((name) => Number.parseFloat(use?.getAttribute(name) ?? "0"));
    const turned = use.getAttribute("transform") ?? "";
    group.setAttribute("transform", `${turned} translate(${place.join(" ")})`);
    const copy = svg.querySelector(`[id="${id}"]`)?.cloneNode(true) as Element | undefined;
    copy?.removeAttribute("id");
    if (copy) group.append(copy);
    use.replaceWith(group);
  }

  const oval = (x: number, y: number, rx: number, ry: number) =>
    `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
  const pathOf = (element: SVGGeometryElement) => {
    const value = (name: string) => Number.parseFloat(element.getAttribute(name) ?? "0");
    const box = element.getBBox();
    switch (element.tagName) {
      case "rect":
        return `M${box.x} ${box.y}h${box.width}v${box.height}h${-box.width}z`;
      case "circle":
        return oval(value("cx"), value("cy"), value("r"), value("r"));
      case "ellipse":
        return oval(value("cx"), value("cy"), value("rx"), value("ry"));
      case "path":
        return element.getAttribute("d") ?? "";
      default:
        return `M${element.getAttribute("points")}${element.tagName === "polygon" ? "z" : ""}`;
    }
  };
  /** A colour that runs into another is drawn as the first of them. */
  const plain = (paint: string) => {
    const [, id] = /url\("?#([^")]*)/.exec(paint) ?? [];
    const first = id && svg.querySelector(`[id="${id}"] stop`);
    return first ? getComputedStyle(first).stopColor : paint;
  };

  const { left, top } = svg.getBoundingClientRect();
  const elements = svg.querySelectorAll<SVGGeometryElement>(
    "path, rect, circle, ellipse, polygon, polyline",
  );
  const shapes = [...elements].flatMap((element): Shape[] => {
    if (element.closest("defs, clipPath")) return [];
    const { fill, fillOpacity, opacity, stroke, strokeWidth } = getComputedStyle(element);
    // On the page: its place in the drawing is only known within the innermost of nested ones.
    const { a, b, c, d, e, f } = element.getScreenCTM()!;
    const scale = Math.sqrt(Math.abs(a * d - b * c));
    const shape = { path: pathOf(element), matrix: [a, b, c, d, e - left, f - top] };
    const width = Number.parseFloat(strokeWidth) * scale;
    const isFilled = fill !== "none" && Number(fillOpacity) * Number(opacity) > 0.3;
    return [
      ...(isFilled ? [{ ...shape, colour: plain(fill), width: 0 }] : []),
      ...(stroke !== "none" && width > 0.12 ? [{ ...shape, colour: plain(stroke), width }] : []),
    ];
  });
  return { width: (40 * width) / height, shapes };
}
