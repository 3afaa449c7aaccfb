import { MessageBox } from "../../core/design/MessageBox.tsx";

const FULL = {
  text: "Your writing is not saved: this device has no room for it. Stay here until you have handed it in.",
  failed: true,
};

/** Warns a child whose text lasts only as long as the page. Above the text: below it lies the keyboard. */
export const NotKept = ({ isKept }: { isKept: boolean }) => (
  <MessageBox message={isKept ? null : FULL} />
);
