/*
 * Answers a search over a shop's entries and counts attribute values among the matches. The text
 * index scores the stored entries first; those it finds are brought up to the world's present
 * stock and only then tested against the conditions, so filters see what has been sold since. One
 * entry for each product, or for each colour if the filters name object ids, is then kept and
 * sorted. The counts take the matches rather than the hits, so all fitting colours contribute.
 */
import { specialCategory } from '../../catalogue/categories';
import type { ConceptCode, CountryCode } from '../../catalogue/concepts';
import { isMadeCode } from '../../catalogue/madeProducts';
import type { World } from '../../world';
import type { Condition } from './conditions';
import { allEntriesOf, type Entry, entriesOf, presentEntry } from './entries';
import { TextIndex } from './textIndex';

export const orders = [
  'relevance',
  'best-seller',
  'new-arrivals',
  'discount',
  'price-low-to-high',
  'price-high-to-low',
] as const;
export type Order = (typeof orders)[number];

/**
 * The lowest number comes first, so ranks that put the highest first are negated: 120 ratings give
 * -120 and precede 8, which give -8.
 */
const ranks: Record<Exclude<Order, 'relevance'>, (entry: Entry) => number> = {
  'best-seller': ({ product }) => -product.rating.count,
  'new-arrivals': ({ product }) => product.addedDaysAgo,
  discount: ({ product }) => -product.discount,
  'price-low-to-high': ({ price }) => price.now,
  'price-high-to-low': ({ price }) => -price.now,
};

export interface Search {
  world: World;
  shop: ConceptCode;
  country: CountryCode;
  text?: string;
  /** Words of the text that an entry needn't have. */
  optionalWords?: string[];
  conditions: Condition[];
  /** The filters as they were written. */
  written?: string;
  order?: Order;
}

export interface Results {
  /** Each product once, in the colour that fits best. Colours named in the query all appear. */
  hits: Entry[];
  /** Every colour that fits, those of one product side by side. */
  matches: Entry[];
  /** The text that was meant. */
  corrected: string;
}

/**
 * Keyed by the array itself, so a text index is reused as long as callers pass the same list; a
 * copied list would get a new index.
 */
const indexes = new WeakMap<Entry[], TextIndex>();

function indexOf(entries: Entry[]): TextIndex {
  const index = indexes.get(entries) ?? new TextIndex(entries);
  indexes.set(entries, index);
  return index;
}

/** Tells whether filters name the endless category, or something in it. */
const namesMade = (written: string): boolean =>
  written.includes(specialCategory.fiveThousand) || (written.match(/\d+/g) ?? []).some(isMadeCode);

export function search(request: Search): Results {
  const {
    world,
    shop,
    country,
    text = '',
    optionalWords,
    conditions,
    order = 'relevance',
    written = '',
  } = request;
  const entries = namesMade(written) ? allEntriesOf(shop, country) : entriesOf(shop, country);
  const searchText = text.trim() === '*' ? '' : text.trim();
  const textResult = searchText ? indexOf(entries).find(searchText, optionalWords) : undefined;
  const scores = new Map<Entry, number>();
  const matches = entries.flatMap((indexedEntry) => {
    // Scores are keyed by the indexed object and presentEntry may return a new one, so this lookup
    // has to come before it.
    if (textResult && !textResult.scores.has(indexedEntry)) return [];
    const entry = presentEntry(world, indexedEntry);
    if (!conditions.every((holds) => holds(entry))) return [];
    // The steps below know only the present entry, so the score moves over to it; without a text
    // it is 0.
    scores.set(entry, textResult?.scores.get(indexedEntry) ?? 0);
    return [entry];
  });

  const best = new Map<string, Entry>();
  const scoreOf = (entry: Entry) => scores.get(entry)!;
  const isNamed = written.includes('objectID:');
  for (const entry of matches) {
    const key = isNamed ? entry.colour.id : entry.product.id;
    const bestEntry = best.get(key);
    // Only a higher score replaces an entry, so on a tie, as with all entries when there is no
    // text, the first colour stays.
    if (!bestEntry || scoreOf(entry) > scoreOf(bestEntry)) best.set(key, entry);
  }
  const rank = order === 'relevance' ? (entry: Entry) => -scoreOf(entry) : ranks[order];
  const hits = [...best.values()].sort(
    (a, b) =>
      rank(a) - rank(b) ||
      b.product.rating.count - a.product.rating.count ||
      a.product.id.localeCompare(b.product.id),
  );
  return { hits, matches, corrected: textResult?.corrected ?? '' };
}

/** Number of products for each value of an attribute, the highest first. */
export function countValues(matches: Entry[], attribute: string): [value: string, count: number][] {
  const counts = new Map<string, number>();
  // Remembers just the last product for each value, which suffices because a product's colours lie
  // side by side: Red in A, A, B counts 2, whereas the order A, B, A would count 3.
  const counted = new Map<string, string>();
  for (const { product, facets, numbers } of matches) {
    const number = numbers[attribute];
    for (const value of facets[attribute] ?? (number === undefined ? [] : [String(number)])) {
      if (counted.get(value) === product.id) continue;
      counted.set(value, product.id);
      counts.set(value, (counts.get(value) ?? 0) + 1);
    }
  }
  return [...counts].sort((a, b) => b[1] - a[1] || a[0].localeCompare(b[0]));
}

export function statsOf(matches: Entry[], attribute: string): { min: number; max: number } | undefined {
  // Entries without the number drop out, whereas a 0 stays in.
  const values = matches.flatMap(({ numbers }) => numbers[attribute] ?? []);
  return values.length ? { min: Math.min(...values), max: Math.max(...values) } : undefined;
}
