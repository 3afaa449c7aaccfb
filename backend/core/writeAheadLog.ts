export const PAGE_BYTES = 4096;

const HEAD_BYTES = 32;
const PAGE_HEAD_BYTES = 24;
const ONE = PAGE_HEAD_BYTES + PAGE_BYTES;

/** The database's own checksum, which goes on from that of the page before. */
function sumOf(bytes: Buffer[], [a, b]: number[]): number[] {
  let [one, other] = [a as number, b as number];
  for (const { buffer, byteOffset, length } of bytes) {
    const numbers = new Uint32Array(buffer, byteOffset, length / 4);
    for (let i = 0; i < numbers.length; i += 2) {
      one = (one + numbers[i]! + other) >>> 0;
      other = (other + numbers[i + 1]! + one) >>> 0;
    }
  }
  return [one, other];
}

/**
 * Reads the log ("-wal") in which a database keeps its latest changes, and gives the sound pages of it,
 * oldest first. The database itself stops at the first damaged one: `isCutShort` when more would follow.
 */
export function readLog(log: Buffer) {
  const pages: { number: number; data: Buffer }[] = [];
  let finished = 0;
  let isCutShort = false;
  // Every page carries the log's sign. Behind its end there may be pages of an older log.
  const isHeadSound = log.length > HEAD_BYTES && log.readUInt16BE(0) === 0x377f;
  const signAt = isHeadSound ? 16 : HEAD_BYTES + ONE + 8;
  const sign = log.subarray(signAt, signAt + 8);
  let hasDamage = !isHeadSound;
  let before = isHeadSound ? [log.readUInt32BE(24), log.readUInt32BE(28)] : null;
  for (let at = HEAD_BYTES; at + ONE <= log.length; at += ONE) {
    const head = log.subarray(at, at + PAGE_HEAD_BYTES);
    const data = log.subarray(at + PAGE_HEAD_BYTES, at + ONE);
    const isOwn = head.subarray(8, 16).equals(sign);
    const told = [head.readUInt32BE(16), head.readUInt32BE(20)];
    const isSound =
      isOwn && (!before || `${sumOf([head.subarray(0, 8), data], before)}` === `${told}`);
    before = isOwn ? told : null;
    if (isSound) pages.push({ number: head.readUInt32BE(0), data });
    else hasDamage = true;
    const endsChange = isSound && head.readUInt32BE(4) > 0;
    if (!endsChange) continue;
    finished = pages.length;
    isCutShort = hasDamage;
  }
  return { pages: pages.slice(0, finished), isCutShort };
}
