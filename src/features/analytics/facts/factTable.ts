import { scrub } from '@/utils/scrub';

/**
 * A table of the facts that may be sent, each with its reader. Whatever else a caller hands over stays on the phone,
 * so new fields of a model are private until a row names them.
 */
// biome-ignore lint/suspicious/noExplicitAny: each fact is read from its own kind of value
export type FactTable = Record<string, (given: any) => unknown>;

/** Data that a caller may hand over for a table. */
export type Given<Table extends FactTable> = {
  [Name in keyof Table]?: Parameters<Table[Name]>[0] | null;
};
/** The resulting facts. Those that were not given are left out. */
export type Facts<Table extends FactTable> = {
  [Name in keyof Table]?: Exclude<ReturnType<Table[Name]>, undefined>;
};

const LONGEST_TEXT = 300;

/** A code, id or name given by the shop. E-mail addresses are refused, even where they serve as ids. */
export const code = (given: string): string | undefined =>
  typeof given === 'string' && !/@|%40/.test(given) ? given : undefined;

/** Only texts with these characters are scrubbed, because scrubbing takes longer than the rest of an event. */
const MAY_BE_PRIVATE = /[@%=:{]|\d{2}|[٠-٩]{2}/;

/** Words that a person may have typed, or that an error may repeat. */
export function scrubbedText(given: string): string | undefined {
  if (typeof given !== 'string') return undefined;
  return (MAY_BE_PRIVATE.test(given) ? String(scrub(given)) : given).slice(0, LONGEST_TEXT);
}

export const numberFact = (given: number): number | undefined =>
  typeof given === 'number' ? given : undefined;
export const flagFact = (given: boolean): boolean | undefined =>
  typeof given === 'boolean' ? given : undefined;
export const codeOrNumber = (given: string | number): string | number | undefined =>
  typeof given === 'number' ? given : code(given);

export const listOf =
  <Item, Fact>(read: (item: Item) => Fact | undefined) =>
  (given: readonly (Item | null | undefined)[]): Fact[] => {
    if (!Array.isArray(given)) return [];
    const items = given.filter((item) => item !== null && item !== undefined);
    return items.map((item) => read(item)).filter((fact) => fact !== undefined);
  };

/** Reads all facts of a table. */
export const factsOf = <Table extends FactTable>(table: Table) => {
  const rows = Object.entries(table);
  return (given: Given<Table>): Facts<Table> => {
    const facts: Record<string, unknown> = {};
    for (const [name, read] of rows) {
      const value = given[name];
      const fact = value === undefined || value === null ? undefined : read(value);
      if (fact !== undefined) facts[name] = fact;
    }
    return facts as Facts<Table>;
  };
};
