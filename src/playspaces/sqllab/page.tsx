import { openSpace } from "../frame/openSpace.tsx";
import { SqlSpace } from "./SqlSpace.tsx";

// Queries name what stands in the tables, letter for letter.
openSpace(
  "sqllab",
  <div lang="en-GB">
    <SqlSpace />
  </div>,
);
