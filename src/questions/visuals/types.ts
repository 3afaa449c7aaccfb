import type { ReactNode } from "react";

/** What the drawing of one kind of teaching picture gets. */
export interface PictureProps {
  /** The kind's fields, as the back-end wrote them: any may be missing or of another type. */
  params: Record<string, unknown>;
  accent: string;
  highlight?: number;
}

/** Draws one kind. Null where the fields make no picture: then there is no card either. */
export type Picture = (props: PictureProps) => ReactNode;
