import { Component, type ReactNode } from "react";

interface DrawableProps {
  otherwise: ReactNode;
  children: ReactNode;
}

/** A part that cannot be drawn must not take the question, or the whole screen, with it. */
export class Drawable extends Component<DrawableProps> {
  override state = { failed: false };

  static override getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    return this.state.failed ? this.props.otherwise : this.props.children;
  }
}
