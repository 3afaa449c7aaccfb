import { type ComponentChildren, Fragment, options, type VNode } from "preact";
import { inWordsOf } from "../../core/wording.ts";

/** Elements whose text is a program or a value. */
const EXACT = new Set<unknown>(["code", "pre", "style", "textarea"]);
const SPOKEN = ["aria-label", "placeholder", "title"];

const known = new Map<string, string>();

function told(text: string): string {
  // Readings that change with every frame hold no word that is written otherwise.
  if (!/[a-z]{4}/i.test(text)) return text;
  let own = known.get(text);
  if (own === undefined) {
    own = inWordsOf("us", text);
    if (known.size > 2000) known.clear();
    known.set(text, own);
  }
  return own;
}

function toldAll(children: ComponentChildren): ComponentChildren {
  if (typeof children === "string") return told(children);
  return Array.isArray(children) ? children.map(toldAll) : children;
}

/**
 * From now on whatever is drawn on this page says things as American children do. The twenty spaces are
 * written in British English, each in its own files.
 */
export function writeAmerican(): void {
  const before = options.vnode;
  options.vnode = (node: VNode) => {
    before?.(node);
    const { type } = node;
    if ((typeof type !== "string" && type !== Fragment) || EXACT.has(type)) return;
    const props = node.props as Record<string, unknown>;
    props.children = toldAll(props.children as ComponentChildren);
    for (const name of SPOKEN) {
      if (typeof props[name] === "string") props[name] = told(props[name]);
    }
  };
}
