import { ConfigHelper } from '@/config/ConfigHelper';

export interface LetterSection<Item> {
  title: string;
  data: Item[];
  index: number;
}

const ALPHABETS = { en: 'abcdefghijklmnopqrstuvwxyz', ar: 'ابتثجحخدذرزسشصضطظعغفقكلمنهوي' };
const OTHERS = '#';

/** Like the letters of the index, whose order no language changes. */
const compareCharCodes = (one: string, other: string): number => (one < other ? -1 : one > other ? 1 : 0);

function letterOf(value: string, alphabet: string): string {
  const [first = ''] = value;
  return first && alphabet.includes(first.toLowerCase()) ? first.toUpperCase() : OTHERS;
}

/** Groups a list by first letter. Other beginnings come last. */
export function groupIntoAlphabetSections<Item extends { name: string }>(
  items: readonly Item[],
): LetterSection<Item>[] {
  const alphabet = ALPHABETS[ConfigHelper.getLanguage()];
  const sortedItems = [...items].sort((one, other) =>
    compareCharCodes(one.name.toUpperCase(), other.name.toUpperCase()),
  );
  const sections = new Map<string, Item[]>();
  for (const item of sortedItems) {
    const title = letterOf(item.name, alphabet);
    sections.set(title, [...(sections.get(title) ?? []), item]);
  }
  return [...sections]
    .sort(([one], [other]) => Number(one === OTHERS) - Number(other === OTHERS))
    .map(([title, data], index) => ({ title, index, data }));
}
