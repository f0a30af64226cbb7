/**
 * Turns a category code into a small SVG icon by wrapping its path from a table in shared line
 * styling. A code without an entry gives undefined, so callers must cope with a missing icon.
 */
const SHAPES: Record<string, string> = {
  dining: '<path d="M7 3v7a2 2 0 0 0 4 0V3M9 12v9M17 3c-2 1-3 4-3 8h3m0-8v18"/>',
  wellness:
    '<path d="M12 21C6 19 4 15 4 11c4 0 7 2 8 6 1-4 4-6 8-6 0 4-2 8-8 10zM12 15c-3-4-3-8 0-12 3 4 3 8 0 12z"/>',
  leisure: '<path d="M3 20l6-11 4 7 2-3 6 7zM17 7a2 2 0 1 0 .1 0z"/>',
};

/** The sign of a group of partners, in lines of one colour. */
export function categoryIcon(code: string): string | undefined {
  const shape = SHAPES[code];
  if (!shape) return undefined;
  const line = 'fill="none" stroke="#000" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="72" height="72" viewBox="0 0 24 24" ${line}>${shape}</svg>`;
}
