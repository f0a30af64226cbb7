import { editTables } from './editTables.mjs';

const SPACE = 0x20;

/** The glyph of a letter in the common table of letters, the one of 16-bit segments. */
function glyphOf(cmap, letter) {
  for (let at = 4; at < 4 + 8 * cmap.readUInt16BE(2); at += 8) {
    const start = cmap.readUInt32BE(at + 4);
    if (cmap.readUInt16BE(start) !== 4) continue;
    const segments = cmap.readUInt16BE(start + 6) / 2;
    for (let index = 0; index < segments; index++) {
      const end = start + 14 + 2 * index;
      const first = cmap.readUInt16BE(end + 2 * segments + 2);
      if (letter > cmap.readUInt16BE(end) || letter < first) continue;
      const delta = cmap.readUInt16BE(end + 4 * segments + 2);
      const rangeAt = end + 6 * segments + 2;
      const range = cmap.readUInt16BE(rangeAt);
      return range ? cmap.readUInt16BE(rangeAt + range + 2 * (letter - first)) : (letter + delta) % 65536;
    }
  }
  throw new Error('The font has no such letter');
}

/** Widens the space of Plus Jakarta, whose words run together at small sizes. */
export const widenSpace = (font, partOfEm) =>
  editTables(font, ({ cmap, hmtx, head }) => {
    hmtx.writeUInt16BE(Math.round(head.readUInt16BE(18) * partOfEm), 4 * glyphOf(cmap, SPACE));
    return { hmtx };
  });
