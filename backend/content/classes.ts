interface SchoolClass {
  /** What the teacher hands out; the first can be changed by a setting, for demonstrations. */
  code: string;
  name: string;
  teacher: string;
}

export const CLASSES: SchoolClass[] = [
  { code: process.env.GLOWBITS_CLASS_CODE ?? "ZQ7X2M", name: "5 Maple", teacher: "Mr Okafor" },
  { code: "RAINBOW1", name: "Reception Ladybirds", teacher: "Miss Evans" },
  { code: "SCIENCE10", name: "10B Science", teacher: "Dr Rahman" },
];
