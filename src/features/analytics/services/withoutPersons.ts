import { type ModelClass, rowsOf } from '@/models/model';
import { scrub } from '@/utils/scrub';

const HIDDEN = '…';
const LONGEST_TEXT = 300;
const MOST_ITEMS = 10;
const DEEPEST = 4;

/** Looked for in names that were split into lower-case words. */
const PERSON_NAME =
  /\be ?mail|\bphone|\bmobile(?: number| no)?$|\b(?:first|last|full|display|user|customer) name\b|\baddress|\bbirth/;
const EMAIL = /[^\s"'<>:;,/=&?]+(?:@|%40)[^\s"'<>:;,/=&?]+/g;
/** With the country's code, or as written at home: 050 123 4567. */
const PHONE = /(?:\+|%2B|\b00)\d[\d\s()-]{6,}\d|\b05\d(?:[\s-]?\d){7}\b/g;

const isPersonName = (name: string): boolean =>
  PERSON_NAME.test(
    name
      .replace(/([a-z\d])([A-Z])/g, '$1 $2')
      .replace(/[_-]+/g, ' ')
      .trim()
      .toLowerCase(),
  );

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

function hide(value: unknown, depth: number): unknown {
  if (typeof value === 'string') {
    return value.slice(0, LONGEST_TEXT).replace(EMAIL, HIDDEN).replace(PHONE, HIDDEN);
  }
  if (typeof value !== 'object' || value === null) return value;
  if (depth > DEEPEST) return HIDDEN;
  if (Array.isArray(value)) return value.slice(0, MOST_ITEMS).map((item) => hide(item, depth + 1));
  return Object.fromEntries(
    factsOf(value).map(([name, fact]) => {
      const isPersonal = Boolean(fact) && typeof fact !== 'boolean' && isPersonName(name);
      return [name, isPersonal ? HIDDEN : hide(fact, depth + 1)];
    }),
  );
}

/** A short copy that anybody may read: who the shopper is stays out of it, like all secrets. */
export const withoutPersons = (value: unknown): unknown => scrub(hide(value, 0));
