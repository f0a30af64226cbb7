/** Accents, vowel marks, the stretching line, and the marks on alef, waw and yeh. */
const MARKS = /[\u0300-\u036f\u0640\u064b-\u0655]/g;
const VARIANTS: Record<string, string> = { ٱ: 'ا', ى: 'ي', ة: 'ه' };

/** Normalises a text for searching: no upper case, accents or variants of Arabic letters. */
export const foldText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(MARKS, '')
    .replace(/[ٱىة]/g, (letter) => VARIANTS[letter])
    .toLowerCase();

/** The words of a text, without what is between them. */
export const wordsOf = (text: string): string[] =>
  foldText(text)
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);

/** Tells whether each typed word begins a word of the texts. Arabic words are found without their article too. */
export function matchesSearch(typed: string, ...texts: string[]): boolean {
  const words = wordsOf(texts.join(' '));
  return wordsOf(typed).every((part) =>
    words.some((word) => word.startsWith(part) || word.startsWith(`ال${part}`)),
  );
}
