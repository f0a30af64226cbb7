import type { Language } from '../../catalogue/types';
import { inSecondForm } from '../../secondForms';
import type { World } from '../../world';
import {
  type Condition,
  conditions,
  type FilterText,
  facetCondition,
  numericCondition,
  tagCondition,
} from './conditions';
import { countValues, type Results, search, statsOf } from './engine';
import type { Entry } from './entries';
import { hitOf, type PictureAddress } from './hits';
import type { IndexName } from './indexNames';
import { redirectOf } from './rules';
import { suggest } from './suggestions';
import { wordsOf } from './words';

type Parameters = Record<string, unknown>;

/** An index has a page size of its own, for those who name none. */
const DEFAULT_HITS = 10;
const DEFAULT_VALUES = 100;

/** The parameters of a query, sent as a query string in which lists are JSON. */
export function readParameters(text: string): Parameters {
  return Object.fromEntries(
    [...new URLSearchParams(text)].map(([name, value]) => {
      if (name === 'query') return [name, value];
      try {
        return [name, JSON.parse(value)];
      } catch {
        return [name, value];
      }
    }),
  );
}

const list = (value: unknown): string[] =>
  (Array.isArray(value) ? value : typeof value === 'string' ? value.split(',') : []).map(String);

/** Marks the typed part of a text, as the service does. */
function highlight(text: string, query: string) {
  const typed = wordsOf(query);
  const isTyped = (word: string) =>
    typed.some((start) => wordsOf(word).some((form) => form.startsWith(start)));
  return { value: text.replace(/[\p{L}\p{N}]+/gu, (word) => (isTyped(word) ? `<em>${word}</em>` : word)) };
}

function pickAttributes(hit: Record<string, unknown>, attributes: unknown): Record<string, unknown> {
  if (attributes === undefined || list(attributes).includes('*')) return hit;
  const names = new Set([...list(attributes), 'objectID']);
  return Object.fromEntries(Object.entries(hit).filter(([name]) => names.has(name)));
}

function counts(matches: Entry[], { facets, maxValuesPerFacet = DEFAULT_VALUES }: Parameters) {
  const facetNames = list(facets);
  const isAll = facetNames.includes('*');
  const names = isAll
    ? [...new Set(matches.flatMap((entry) => [...Object.keys(entry.facets), ...Object.keys(entry.numbers)]))]
    : facetNames;
  const unlisted = ['objectID', 'skuList'];
  const values = names
    .filter((name) => !unlisted.includes(name))
    .map((name) => [name, countValues(matches, name).slice(0, Number(maxValuesPerFacet))] as const)
    .filter(([, valueCounts]) => valueCounts.length > 0);
  const stats = names.flatMap((name) => {
    const numberStats = statsOf(matches, name);
    return numberStats ? [[name, numberStats] as const] : [];
  });
  return {
    facets: Object.fromEntries(values.map(([name, valueCounts]) => [name, Object.fromEntries(valueCounts)])),
    facets_stats: Object.fromEntries(stats),
  };
}

/** The variant of a running test between two indexes. */
interface Trial {
  id: number;
  variant: number;
}

interface IndexRequest {
  world: World;
  index: IndexName;
  parameters: Parameters;
  address: PictureAddress;
  trial?: Trial;
  readNumeric?: (text: string) => Condition;
}

function page<Item>(items: Item[], { page: pageNumber = 0, hitsPerPage = DEFAULT_HITS }: Parameters) {
  const [number, size] = [Number(pageNumber), Number(hitsPerPage)];
  return {
    pageItems: items.slice(number * size, (number + 1) * size),
    facts: { nbHits: items.length },
  };
}

function suggestions({ index, parameters }: IndexRequest) {
  const { shop, country, language } = index;
  const query = String(parameters.query ?? '');
  const { pageItems, facts } = page(suggest(shop, country, language, query), parameters);
  const hits = pageItems.map((suggestion) => ({
    objectID: suggestion.query,
    ...suggestion,
    _highlightResult: { query: highlight(suggestion.query, query) },
  }));
  return { hits, ...facts };
}

function products(request: IndexRequest) {
  const { world, index, parameters, address, trial, readNumeric = numericCondition } = request;
  const query = String(parameters.query ?? '');
  const results: Results = search({
    ...index,
    world,
    text: query,
    optionalWords: list(parameters.optionalWords),
    written: JSON.stringify(parameters.facetFilters ?? ''),
    conditions: [
      ...conditions(parameters.facetFilters as FilterText[], facetCondition),
      ...conditions(parameters.numericFilters as FilterText[], readNumeric),
      ...conditions(parameters.tagFilters as FilterText[], tagCondition),
    ],
  });
  const { pageItems, facts } = page(results.hits, parameters);
  const names = list(parameters.attributesToHighlight);
  const hits = pageItems.map((entry) => {
    const hit = pickAttributes(hitOf(entry, address, inSecondForm(world)), parameters.attributesToRetrieve);
    if (!names.includes('name')) return hit;
    const inLanguage = (language: Language) => highlight(entry.product.name[language], query);
    return { ...hit, _highlightResult: { name: { en: inLanguage('en'), ar: inLanguage('ar') } } };
  });
  const redirect = redirectOf(query);
  return {
    hits,
    ...facts,
    ...counts(results.matches, parameters),
    ...(parameters.clickAnalytics === true && { queryID: crypto.randomUUID().replaceAll('-', '') }),
    ...(redirect && { userData: [{ redirect }] }),
    ...(trial && { abTestID: trial.id, abTestVariantID: trial.variant }),
  };
}

export const answer = (request: IndexRequest) =>
  request.index.kind === 'suggestions' ? suggestions(request) : products(request);
