/**
 * Takes a font file apart into its tables, lets a caller replace some of them, and joins them
 * again under a new index with fresh checksums. A checksum adds up 32-bit big-endian words modulo
 * 2 ** 32, so the bytes must first be padded to a multiple of four.
 */
const checksum = (bytes) => {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
};

/**
 * 5 bytes get 3 zeros; the outer % 4 keeps 8 bytes from getting 4 more.
 */
const padded = (bytes) => Buffer.concat([bytes, Buffer.alloc((4 - (bytes.length % 4)) % 4)]);

function readTables(font) {
  const tables = {};
  for (let at = 12; at < 12 + 16 * font.readUInt16BE(4); at += 16) {
    const start = font.readUInt32BE(at + 8);
    const data = font.subarray(start, start + font.readUInt32BE(at + 12));
    tables[font.toString('latin1', at, at + 4)] = Buffer.from(data);
  }
  return tables;
}

function writeTables(font, tables) {
  // The checksum of the whole file lives here and must count as 0 while the sums are taken.
  tables.head.writeUInt32BE(0, 8);
  const entries = Object.entries(tables);
  const index = Buffer.alloc(12 + 16 * entries.length);
  // The header is copied with its table count, so an edit may replace tables but not add any.
  font.copy(index, 0, 0, 12);
  let offset = index.length;
  let headAt = 0;
  entries.forEach(([tag, data], position) => {
    const at = 12 + 16 * position;
    index.write(tag, at, 'latin1');
    index.writeUInt32BE(checksum(padded(data)), at + 4);
    index.writeUInt32BE(offset, at + 8);
    index.writeUInt32BE(data.length, at + 12);
    if (tag === 'head') headAt = offset;
    offset += padded(data).length;
  });
  const whole = Buffer.concat([index, ...entries.map(([, data]) => padded(data))]);
  // Adding 2 ** 32 keeps the difference from going below 0 before the remainder is taken.
  whole.writeUInt32BE((0xb1b0afba - checksum(whole) + 0x100000000) % 0x100000000, headAt + 8);
  return whole;
}

/** The font with some of its tables changed. `edit` gets them by name and returns those that it replaces. */
export function editTables(font, edit) {
  const tables = readTables(font);
  return writeTables(font, { ...tables, ...edit(tables) });
}
