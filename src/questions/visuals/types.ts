/** What the drawing of one kind of teaching picture gets. */
export interface PictureProps {
  /** The kind's fields, as the back-end wrote them. */
  params: Record<string, unknown>;
  accent: string;
  highlight?: number;
}
