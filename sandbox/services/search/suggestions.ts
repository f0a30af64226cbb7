/** Common search texts, made from the shop's goods. */
import { catalogue } from '../../catalogue/catalogue';
import type { ConceptCode, CountryCode } from '../../catalogue/concepts';
import type { Language } from '../../catalogue/types';
import { entriesOf } from './entries';
import { beginningsOf, wordsOf } from './words';

export interface Suggestion {
  query: string;
  popularity: number;
}

/**
 * One finished list for each shop, country and language, kept as long as the process runs. Lists
 * are built on first use and must not be changed by those who read them.
 */
const suggestionCache = new Map<string, Suggestion[]>();

function build(shop: ConceptCode, country: CountryCode, language: Language): Suggestion[] {
  const popularity = new Map<string, number>();
  const add = (text: string, by: number) => {
    const query = text.toLowerCase();
    popularity.set(query, (popularity.get(query) ?? 0) + by);
  };
  // Each entry adds 5 for its type, 1 for colour with type, 1 for its brand and 2 for each of its
  // first three categories. Equal texts add up: a category named like the type brings that text to
  // 7. A category without a name counts for the type.
  for (const { product, colour, facets } of entriesOf(shop, country)) {
    const type = product.typeName[language];
    add(type, 5);
    add(language === 'en' ? `${colour.family.en} ${type}` : `${type} ${colour.family.ar}`, 1);
    add(product.brand.name[language], 1);
    for (const code of facets.allCategories.slice(0, 3))
      add(catalogue().categories.get(code)?.name[language] ?? type, 2);
  }
  return [...popularity]
    .map(([query, count]) => ({ query, popularity: count }))
    .sort((a, b) => b.popularity - a.popularity || a.query.localeCompare(b.query));
}

/** Finds suggestions in which every typed word begins a word. */
export function suggest(
  shop: ConceptCode,
  country: CountryCode,
  language: Language,
  text: string,
): Suggestion[] {
  const key = `${shop}/${country}/${language}`;
  const suggestions = suggestionCache.get(key) ?? build(shop, country, language);
  suggestionCache.set(key, suggestions);
  const typed = wordsOf(text).map(beginningsOf);
  // `every` is true for an empty list, so without this line blank text would bring back all
  // suggestions.
  if (typed.length === 0) return [];
  return suggestions.filter(({ query }) => {
    const words = wordsOf(query);
    // The order of words is free: "dr red" finds "red dress". Synonyms count as well, through
    // `beginningsOf`.
    return typed.every((starts) => words.some((word) => starts.some((start) => word.startsWith(start))));
  });
}
