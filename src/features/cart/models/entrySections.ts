import type { Concept } from '@/models/Concept';
import { InventoryType } from '@/utils/constants/catalogue';
import type { Entries } from './Entries';
import { EntriesSectionList } from './EntriesSectionList';

/** A line with several products belongs to the concept of the first one. */
export const conceptOf = ({ entries, product }: Entries): Concept | undefined =>
  (entries[0]?.product ?? product)?.concept;

/** A promotion's products share a line, but are bought one by one. */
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

/** Groups lines by concept code, in the order of their first line. */
function groupByConcept(entries: readonly Entries[] = []): Map<string, Entries[]> {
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
