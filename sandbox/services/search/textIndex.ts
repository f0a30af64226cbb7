/*
 * Keeps an index in memory that answers typed text with scored entries and the text as it was
 * understood. The constructor files entries under their stemmed English and Arabic words, with a
 * weight, and under their exact numbers. `find` looks up a long number as it stands; for other
 * text, `meaningOf` gathers the entries for each word, and only those that fit all required words
 * remain. Near spellings are tried only when a word begins nothing.
 */
import { catalogue } from '../../catalogue/catalogue';
import { concepts } from '../../catalogue/concepts';
import type { Text } from '../../catalogue/types';
import type { Entry } from './entries';
import { beginningsOf, distance, slipsAllowed, wordsOf } from './words';

/** Result for a text: the rank of each entry, and the corrected text. */
export interface TextResult {
  scores: Map<Entry, number>;
  corrected: string;
}

/** Words in a name count more than those in a category. */
function textsOf({ product, colour, facets }: Entry): [weight: number, text: Text][] {
  const categories = facets.allCategories.flatMap((code) => catalogue().categories.get(code)?.name ?? []);
  return [
    [8, product.name],
    [6, product.typeName],
    [5, product.brand.name],
    [4, concepts[product.concept].name],
    [3, colour.name],
    [3, colour.family],
    [2, product.material],
    ...categories.map((name): [number, Text] => [4, name]),
  ];
}

/** Numbers under which an article is known: on its label, at the till and in addresses. */
const numbersOf = ({ product, colour }: Entry): string[] => [
  product.id,
  colour.id,
  ...colour.skus.flatMap(({ sku, barcode }) => [sku, barcode]),
];

/** Shorter numbers may be sizes. */
const isNumber = (text: string): boolean => /^\d{6,}$/.test(text);

type Places = Map<Entry, number>;

/** Finds entries by typed words. The beginning of a word is enough. */
export class TextIndex {
  private readonly places = new Map<string, Places>();
  private readonly numbered = new Map<string, Entry[]>();

  constructor(entries: Entry[]) {
    for (const entry of entries) {
      for (const [weight, text] of textsOf(entry))
        for (const word of wordsOf(`${text.en} ${text.ar}`)) this.add(word, entry, weight);
      // The Set keeps an entry from being listed twice under a number that it carries twice.
      // Colours of one product share its id, so one number can lead to several entries.
      for (const number of new Set(numbersOf(entry)))
        this.numbered.set(number, [...(this.numbered.get(number) ?? []), entry]);
    }
  }

  find(text: string, optionalWords: readonly string[] = []): TextResult {
    const number = text.trim();
    // A number that nearly fits means another article.
    if (isNumber(number)) {
      const entries = this.numbered.get(number) ?? [];
      return { scores: new Map(entries.map((entry) => [entry, 1])), corrected: number };
    }
    const optional = new Set(optionalWords.flatMap(wordsOf));
    const meanings = wordsOf(text).map((word) => ({
      ...this.meaningOf(word),
      isOptional: optional.has(word),
    }));
    // Every required word must fit, so the entries of the first one already contain all results.
    // If all words are optional, the first still has to match; text without words finds nothing.
    const first = meanings.find(({ isOptional }) => !isOptional) ?? meanings[0];
    const scores = new Map<Entry, number>();
    for (const entry of first?.entries.keys() ?? []) {
      // Optional words never exclude an entry but still raise its score. For "red dress", red as a
      // colour (3) and dress in the name (8), both whole words, give (3 + 4) + (8 + 4) = 19.
      if (meanings.every(({ entries, isOptional }) => isOptional || entries.has(entry)))
        scores.set(
          entry,
          meanings.reduce((sum, { entries }) => sum + (entries.get(entry) ?? 0), 0),
        );
    }
    return { scores, corrected: meanings.map(({ word }) => word).join(' ') };
  }

  private add(word: string, entry: Entry, weight: number): void {
    const places = this.places.get(word) ?? new Map<Entry, number>();
    // A word found in several texts of an entry keeps its highest weight: name and category give
    // 8, not 12.
    this.places.set(word, places.set(entry, Math.max(weight, places.get(entry) ?? 0)));
  }

  private meaningOf(word: string): { word: string; entries: Places } {
    const beginnings = beginningsOf(word);
    const beginning = this.gather((term) => beginnings.some((start) => term.startsWith(start)), word);
    // The word stays as typed here, so an unfinished word is not reported as corrected.
    if (beginning.size > 0) return { word, entries: beginning };
    const allowed = slipsAllowed(word);
    // `distance` returns one more than the limit for words too far apart, and the filter drops
    // them. The fewest slips come first, then the word that most entries have.
    const near = [...this.places.keys()]
      .map((term) => ({ term, slips: distance(word, term, allowed) }))
      .filter(({ slips }) => slips <= allowed)
      .sort((a, b) => a.slips - b.slips || this.places.get(b.term)!.size - this.places.get(a.term)!.size);
    if (near.length === 0) return { word, entries: new Map() };
    const { term, slips } = near[0];
    // All words with equally few slips are searched, but only the first is shown as the correction
    // and can earn the extra for whole words.
    const alike = new Set(near.filter((other) => other.slips === slips).map((other) => other.term));
    return { word: term, entries: this.gather((other) => alike.has(other), term) };
  }

  /** Whole words count more than beginnings. */
  private gather(fits: (word: string) => boolean, whole: string): Places {
    const entries = new Map<Entry, number>();
    for (const [word, places] of this.places) {
      if (!fits(word)) continue;
      // The best match counts, not the sum: a whole word of weight 3 reaches 7 and still loses to
      // a mere beginning in the name, with 8.
      for (const [entry, weight] of places)
        entries.set(entry, Math.max(weight + (word === whole ? 4 : 0), entries.get(entry) ?? 0));
    }
    return entries;
  }
}
