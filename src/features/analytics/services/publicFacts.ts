import { type ModelClass, rowsOf } from '@/models/model';
import { scrub } from '@/utils/scrub';

const LONGEST_TEXT = 300;
const MOST_ITEMS = 10;
const DEEPEST = 4;

const isEmpty = (fact: unknown): boolean => !fact || (Array.isArray(fact) && fact.length === 0);

/** Of a model only what was set: most of its many fields hold their defaults. */
function factsOf(value: object): [name: string, fact: unknown][] {
  const type = value.constructor as Partial<ModelClass<object> & { jsonType: string }> | undefined;
  if (type?.jsonType === undefined) {
    return Object.entries(value).filter(([, fact]) => fact !== undefined && typeof fact !== 'function');
  }
  const fields = value as Record<string, unknown>;
  return rowsOf(type as ModelClass<object>)
    .map(({ jsonKey, stored }): [string, unknown] => [jsonKey, fields[stored]])
    .filter(([, fact]) => !isEmpty(fact));
}

function shorten(value: unknown, depth: number): unknown {
  if (typeof value === 'string') return value.slice(0, LONGEST_TEXT);
  if (typeof value !== 'object' || value === null) return value;
  if (depth > DEEPEST) return '…';
  if (Array.isArray(value)) return value.slice(0, MOST_ITEMS).map((item) => shorten(item, depth + 1));
  return Object.fromEntries(factsOf(value).map(([name, fact]) => [name, shorten(fact, depth + 1)]));
}

/** A short copy of what an event carries, which anybody may read. */
export const publicFacts = (value: unknown): unknown => scrub(shorten(value, 0));
