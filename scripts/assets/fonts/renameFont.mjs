/*
 * Replaces entries in a font's name table: the Windows records are read into a map by id, the
 * changes are set over them, and a whole new table is built. One text stays per id, and records of
 * other platforms are dropped.
 */
import { editTables } from './editTables.mjs';

const WINDOWS = 3;

function readNames(table) {
  const texts = table.readUInt16BE(4);
  const names = new Map();
  for (let at = 6; at < 6 + 12 * table.readUInt16BE(2); at += 12) {
    if (table.readUInt16BE(at) !== WINDOWS) continue;
    const start = texts + table.readUInt16BE(at + 10);
    // Copied first, because `swap16` turns the bytes in place and would otherwise alter the font
    // itself.
    const text = Buffer.from(table.subarray(start, start + table.readUInt16BE(at + 8)));
    names.set(table.readUInt16BE(at + 6), text.swap16().toString('utf16le'));
  }
  return names;
}

function writeNames(names) {
  // The font format wants records in ascending order of id, while a newly added id sits last in
  // the map.
  const records = [...names].sort(([one], [other]) => one - other);
  const head = Buffer.alloc(6 + 12 * records.length);
  const bodies = [];
  let offset = 0;
  head.writeUInt16BE(records.length, 2);
  // The texts start right behind the records: with two names at 6 + 24 = 30.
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
export const renameFont = (font, changes) =>
  editTables(font, ({ name }) => {
    const names = readNames(name);
    for (const [id, text] of Object.entries(changes)) names.set(Number(id), text);
    return { name: writeNames(names) };
  });
