/** Words as a search engine compares them: letters without marks, one form for singular and plural. */

const ARABIC_MARKS = /[\u064b-\u065f\u0670\u0640]/g;

function plain(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(ARABIC_MARKS, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي')
    .toLowerCase();
}

function stem(word: string): string {
  if (/^ال..../.test(word)) return word.slice(2);
  if (word.length < 4 || !/^[a-z]+$/.test(word)) return word;
  return word
    .replace(/ies$/, 'y')
    .replace(/(ss|x|z|ch|sh)es$/, '$1')
    .replace(/([^s])s$/, '$1');
}

export const wordsOf = (text: string): string[] =>
  plain(text)
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map(stem);

/** Letters to add, drop, change or swap, counted up to a limit. */
export function distance(one: string, other: string, limit: number): number {
  if (Math.abs(one.length - other.length) > limit) return limit + 1;
  let beforeLast: number[] = [];
  let last = Array.from({ length: other.length + 1 }, (_, at) => at);
  for (let i = 1; i <= one.length; i++) {
    const row = [i];
    for (let j = 1; j <= other.length; j++) {
      const isSame = one[i - 1] === other[j - 1];
      row[j] = Math.min(last[j] + 1, row[j - 1] + 1, last[j - 1] + (isSame ? 0 : 1));
      const isSwapped = one[i - 1] === other[j - 2] && one[i - 2] === other[j - 1];
      if (i > 1 && j > 1 && isSwapped) row[j] = Math.min(row[j], beforeLast[j - 2] + 1);
    }
    if (Math.min(...row) > limit) return limit + 1;
    beforeLast = last;
    last = row;
  }
  return last[other.length];
}

/** Number of allowed typing errors. Short words must be right. */
export const slipsAllowed = (word: string): number => (word.length < 5 ? 0 : word.length < 8 ? 1 : 2);

/** Words for the same thing, as merchandisers list them, in the form in which words are compared. */
const synonyms = [
  ['phone', 'smartphone', 'mobile', 'جوال', 'هاتف', 'موبايل'],
  ['tv', 'television', 'تلفزيون', 'شاشه'],
  ['sofa', 'couch', 'settee', 'كنب', 'اريكه'],
  ['sneaker', 'trainer', 'سنيكرز'],
  ['trousers', 'pants', 'بنطلون', 'بنطال'],
  ['perfume', 'scent', 'عطر', 'بارفان'],
  ['fridge', 'refrigerator', 'ثلاجه', 'براد'],
  ['necklace', 'chain', 'قلاده', 'عقد'],
];
/** A shorter beginning could be that of anything. */
const SHORTEST = 4;

/** The beginnings to look for when this one has been typed. */
export const beginningsOf = (typed: string): string[] => {
  const isMeant = (word: string) => word === typed || (typed.length >= SHORTEST && word.startsWith(typed));
  return [typed, ...synonyms.filter((group) => group.some(isMeant)).flat()];
};
