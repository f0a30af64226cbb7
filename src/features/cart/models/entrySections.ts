import type { Concept } from '@/models/Concept';
import { InventoryType } from '@/utils/constants/catalogue';
import type { Entries } from './Entries';
import { EntriesSectionList } from './EntriesSectionList';

/** A line that stands for several products belongs to the concept of the first one. */
export const conceptOf = ({ entries, product }: Entries): Concept | undefined =>
  (entries[0]?.product ?? product)?.concept;

/** Several products of one promotion stand as one line, and are bought one by one. */
export const articlesOf = (entries: readonly Entries[] = []): Entries[] =>
  entries.flatMap((entry) => (entry.hasEntries ? entry.entries : [entry]));

/** Comes by e-mail. One back end says so of the line, the other of its article. */
export const isVirtual = ({ internalAttributes, product }: Entries): boolean =>
  internalAttributes.inventoryType === InventoryType.VIRTUAL || product?.itemType === 'egiftcard';

export const isLargeItem = ({ product }: Entries): boolean => product?.conceptDelivery === true;
/** Sent by its vendor. */
export const isDropShip = ({ product }: Entries): boolean =>
  Boolean(product?.vendor.code) && product!.vendor.isDropShip;

function sectionOf(concept: Concept | undefined, data: Entries[]): EntriesSectionList {
  const section = new EntriesSectionList();
  section.data = data;
  section.concept = concept;
  section.title = concept?.code ?? '';
  return section;
}

/** By concept code, in the order in which each first occurs. */
export function groupByConcept(entries: readonly Entries[] = []): Map<string, Entries[]> {
  const groups = new Map<string, Entries[]>();
  for (const entry of entries) {
    const code = conceptOf(entry)?.code ?? '';
    groups.set(code, [...(groups.get(code) ?? []), entry]);
  }
  return groups;
}

/** The wanted lines of each concept. A section names its group's concept, also when that line is not wanted. */
export const sectionsByConcept = (
  entries: readonly Entries[] = [],
  isWanted: (entry: Entries) => boolean = () => true,
): EntriesSectionList[] =>
  [...groupByConcept(entries).values()]
    .map((group) => sectionOf(conceptOf(group[0]), group.filter(isWanted)))
    .filter(({ data }) => data.length > 0);

export const createSection = ({ concept }: EntriesSectionList, entries: Entries[]): EntriesSectionList =>
  sectionOf(concept, entries);

const hasCode = ({ product }: Entries, codes: ReadonlySet<string>): boolean => codes.has(product?.code ?? '');

/** A line that stands for several products is found by theirs, not by its own. */
export function splitEntriesByCodeSet(entries: readonly Entries[] = [], codes: ReadonlySet<string>) {
  const isNamed = (entry: Entries) =>
    entry.hasEntries ? entry.entries.some((part) => hasCode(part, codes)) : hasCode(entry, codes);
  return {
    oosItems: entries.filter(isNamed),
    nonOosItems: entries.filter((entry) => !isNamed(entry)),
  };
}

/** The named lines of every concept, then all others unless only the named ones are wanted. */
export function filterSections(
  sections: readonly EntriesSectionList[],
  productCodes: readonly string[],
  onlyMatching = false,
): EntriesSectionList[] {
  const codes = new Set(productCodes);
  const split = sections.map((section) => ({ section, ...splitEntriesByCodeSet(section.data, codes) }));
  const found = split.map(({ section, oosItems }) => createSection(section, oosItems));
  const others = split.map(({ section, nonOosItems }) => createSection(section, nonOosItems));
  return [...found, ...(onlyMatching ? [] : others)].filter(({ data }) => data.length > 0);
}
