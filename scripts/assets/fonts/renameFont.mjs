const WINDOWS = 3;

const checksum = (bytes) => {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
};

const padded = (bytes) => Buffer.concat([bytes, Buffer.alloc((4 - (bytes.length % 4)) % 4)]);

function readTables(font) {
  return Array.from({ length: font.readUInt16BE(4) }, (_, index) => {
    const at = 12 + 16 * index;
    const start = font.readUInt32BE(at + 8);
    return {
      tag: font.toString('latin1', at, at + 4),
      data: Buffer.from(font.subarray(start, start + font.readUInt32BE(at + 12))),
    };
  });
}

function writeNames(table, names) {
  const texts = table.readUInt16BE(4);
  const kept = new Map();
  for (let index = 0; index < table.readUInt16BE(2); index++) {
    const at = 6 + 12 * index;
    if (table.readUInt16BE(at) !== WINDOWS) continue;
    const start = texts + table.readUInt16BE(at + 10);
    const text = Buffer.from(table.subarray(start, start + table.readUInt16BE(at + 8)));
    kept.set(table.readUInt16BE(at + 6), text.swap16().toString('utf16le'));
  }
  for (const [id, name] of Object.entries(names)) kept.set(Number(id), name);

  const records = [...kept].sort(([one], [other]) => one - other);
  const head = Buffer.alloc(6 + 12 * records.length);
  const bodies = [];
  let offset = 0;
  head.writeUInt16BE(records.length, 2);
  head.writeUInt16BE(head.length, 4);
  records.forEach(([id, name], index) => {
    const body = Buffer.from(name, 'utf16le').swap16();
    [WINDOWS, 1, 0x409, id, body.length, offset].forEach((value, field) => {
      head.writeUInt16BE(value, 6 + 12 * index + 2 * field);
    });
    offset += body.length;
    bodies.push(body);
  });
  return Buffer.concat([head, ...bodies]);
}

/** The font with other entries in its table of names: 6 is the one by which iOS finds a face. */
export function renameFont(font, names) {
  const tables = readTables(font).map(({ tag, data }) => ({
    tag,
    data: tag === 'name' ? writeNames(data, names) : data,
  }));
  for (const { tag, data } of tables) if (tag === 'head') data.writeUInt32BE(0, 8);

  const head = Buffer.alloc(12 + 16 * tables.length);
  font.copy(head, 0, 0, 12);
  let offset = head.length;
  tables.forEach(({ tag, data }, index) => {
    const at = 12 + 16 * index;
    head.write(tag, at, 'latin1');
    head.writeUInt32BE(checksum(padded(data)), at + 4);
    head.writeUInt32BE(offset, at + 8);
    head.writeUInt32BE(data.length, at + 12);
    offset += padded(data).length;
  });
  const whole = Buffer.concat([head, ...tables.map(({ data }) => padded(data))]);
  const adjustAt = tables.findIndex(({ tag }) => tag === 'head');
  const headStart = head.readUInt32BE(12 + 16 * adjustAt + 8);
  whole.writeUInt32BE((0xb1b0afba - checksum(whole) + 0x100000000) % 0x100000000, headStart + 8);
  return whole;
}
