const VARIANTS: [variants: RegExp, letter: string][] = [
  // Vowel signs and the stroke that only lengthens a word.
  [/[\u064b-\u0652\u0670\u0640]/g, ''],
  [/[أإآٱ]/g, 'ا'],
  [/ى/g, 'ي'],
  [/ة/g, 'ه'],
];

/** For finding by typing: without case, accents and the letters that Arabic writes in several ways. */
export const foldText = (text: string): string =>
  VARIANTS.reduce(
    (folded, [variants, letter]) => folded.replace(variants, letter),
    text
      .normalize('NFD')
      .replace(/[\u0300-\u036f]/g, '')
      .normalize('NFC')
      .toLowerCase()
      .trim(),
  );
