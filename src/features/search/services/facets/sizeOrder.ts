const LETTERS = ['S', 'M', 'L'];
/** Factors to the smallest unit of each kind. */
const UNITS: [RegExp, number][] = [
  [/\bTB\b/i, 1024],
  [/year|سن/i, 12],
];

/** "XS", "3XL" or "XXXL" as a number; nothing for other sizes. */
function letterSize(title: string): number | undefined {
  const [, times, signs = '', letter] = /^(\d*)(X*)([SML])$/i.exec(title.trim()) ?? [];
  if (!letter || (times && !signs)) return undefined;
  const steps = Number(times || signs.length);
  return LETTERS.indexOf(letter.toUpperCase()) + (/s/i.test(letter) ? -steps : steps);
}

function numberSize(title: string): number | undefined {
  // Names of brands may have numbers, too: "Forever 21".
  const [number] = /^\d+([.,]\d+)?/.exec(title.trim()) ?? [];
  if (number === undefined) return undefined;
  return Number(number.replace(',', '.')) * (UNITS.find(([unit]) => unit.test(title))?.[1] ?? 1);
}

/** Sizes go from small to large: letters, then numbers, then words. */
export function compareSizes(one: string, other: string): number {
  for (const sizeOf of [letterSize, numberSize]) {
    const [a, b] = [sizeOf(one), sizeOf(other)];
    if (a !== undefined && b !== undefined && a !== b) return a - b;
    if ((a === undefined) !== (b === undefined)) return a === undefined ? 1 : -1;
  }
  return one.localeCompare(other, undefined, { numeric: true });
}
