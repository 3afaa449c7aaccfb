import { type ComponentType, useEffect, useState } from "react";

/**
 * Something that a screen is whole without: it is fetched when first shown, and until then, or when it
 * cannot be had, there is nothing in its place.
 */
export function lazyExtra<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let arrived: ComponentType<Props> | null = null;
  return function LazyExtra(props: Props) {
    const [View, setView] = useState<ComponentType<Props> | null>(() => arrived);
    useEffect(() => {
      // Not `arrived`: the module may have come since the draw, and would never be shown.
      if (View) return undefined;
      let shown = true;
      load().then(
        (view) => {
          arrived = view;
          if (shown) setView(() => view);
        },
        () => {},
      );
      return () => {
        shown = false;
      };
    }, []);
    return View && <View {...props} />;
  };
}
