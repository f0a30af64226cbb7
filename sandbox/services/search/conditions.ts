import type { Entry } from './entries';

export type Condition = (entry: Entry) => boolean;

/** A filter, or several alternatives. */
export type FilterText = string | string[];

/** A filter that the engine can't read. */
export class BadFilter extends Error {}

const readFilters = (value: unknown): FilterText[] => {
  // Nested lists may come as their JSON text.
  const list = typeof value === 'string' && /^\s*\[/.test(value) ? JSON.parse(value) : value;
  return [list ?? []].flat(1).filter((item) => item !== '' && item?.length !== 0);
};

/** Reads conditions. All entries of a list must apply, but only one of a list inside it. */
export function conditions(value: unknown, read: (text: string) => Condition): Condition[] {
  return readFilters(value).map((item) => {
    const alternatives = [item].flat().map(read);
    return (entry) => alternatives.some((holds) => holds(entry));
  });
}

/** "color.en:Red"; "badge.title.en:-Clearance" leaves those out. */
export function facetCondition(text: string): Condition {
  const at = text.indexOf(':');
  if (at < 1) throw new BadFilter(`facetFilters: "${text}" has no attribute`);
  const [attribute, value] = [text.slice(0, at), text.slice(at + 1).replace(/^["'](.*)["']$/, '$1')];
  const has = (entry: Entry, facetValue: string) =>
    (entry.facets[attribute] ?? [String(entry.numbers[attribute])]).includes(facetValue);
  return value.startsWith('-') ? (entry) => !has(entry, value.slice(1)) : (entry) => has(entry, value);
}

const COMPARISON = /^\s*([\w.]+?)\s*(<=|>=|!=|=|<|>)\s*(-?\d+(?:\.\d+)?)\s*$/;
const RANGE = /^\s*([\w.]+?)\s*:\s*(-?\d+(?:\.\d+)?)\s+to\s+(-?\d+(?:\.\d+)?)\s*$/i;

const compare: Record<string, (a: number, b: number) => boolean> = {
  '<': (a, b) => a < b,
  '<=': (a, b) => a <= b,
  '=': (a, b) => a === b,
  '!=': (a, b) => a !== b,
  '>=': (a, b) => a >= b,
  '>': (a, b) => a > b,
};

/** "percentageDiscount >= 30" or "price:10 TO 50", bounds included. */
export function numericCondition(text: string): Condition {
  const range = RANGE.exec(text);
  if (range) {
    const [from, to] = [Number(range[2]), Number(range[3])];
    return ({ numbers }) => numbers[range[1]] >= from && numbers[range[1]] <= to;
  }
  const comparison = COMPARISON.exec(text);
  if (!comparison) throw new BadFilter(`numericFilters: "${text}" is not a comparison`);
  const [, attribute, sign, number] = comparison;
  return ({ numbers }) => compare[sign](numbers[attribute], Number(number));
}

export const tagCondition =
  (tag: string): Condition =>
  ({ tags }) =>
    tags.includes(tag.toLowerCase());
