import { type Spot, TABLE } from "../../rules/snookerTable.ts";

export const CLOTH = 0.86;
export const { radius } = TABLE;

/** Where a spot of the table is in the room: up the table is away from whoever looks. */
export const place = ({ x, z }: Spot, y = CLOTH + radius) => ({ x: z, y, z: -x });
