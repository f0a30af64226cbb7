import type { Concept } from '@/models/Concept';
import { isGiftCard } from '@/models/isGiftCard';
import { InventoryType } from '@/utils/constants/catalogue';
import type { CartLine } from './CartLine';
import { EntriesSectionList } from './EntriesSectionList';

/** A line with several products belongs to the concept of the first one. */
export const conceptOf = ({ entries, product }: CartLine): Concept | undefined =>
  (entries[0]?.product ?? product)?.concept;

/** A promotion's products share a line, but are bought one by one. */
export const articlesOf = (entries: readonly CartLine[] = []): CartLine[] =>
  entries.flatMap((entry) => (entry.hasEntries ? entry.entries : [entry]));

/** True for goods sent by e-mail, such as gift cards. Broadleaf marks the line, Hybris its article. */
export const isVirtual = ({ internalAttributes, product }: CartLine): boolean =>
  internalAttributes.inventoryType === InventoryType.VIRTUAL || Boolean(product && isGiftCard(product));

export const isLargeItem = ({ product }: CartLine): boolean => product?.isLargeItem === true;
type Sold = Partial<Pick<CartLine, 'internalAttributes' | 'product'>>;

/** True for goods sent by their vendor. Broadleaf marks the line, Hybris its article. */
export const isDropShip = ({ internalAttributes, product }: Sold): boolean =>
  internalAttributes?.vendorType === 'DROPSHIP' ||
  (product?.isDropShip === true && product.vendor.code !== '');

function createSection(concept: Concept | undefined, data: CartLine[]): EntriesSectionList {
  const section = new EntriesSectionList();
  section.data = data;
  section.concept = concept;
  section.title = concept?.code ?? '';
  return section;
}

/** Groups lines by concept code, in the order of their first line. */
function groupByConcept(entries: readonly CartLine[] = []): Map<string, CartLine[]> {
  const groups = new Map<string, CartLine[]>();
  for (const entry of entries) {
    const code = conceptOf(entry)?.code ?? '';
    groups.set(code, [...(groups.get(code) ?? []), entry]);
  }
  return groups;
}

export const sectionsByConcept = (entries?: readonly CartLine[]): EntriesSectionList[] =>
  [...groupByConcept(entries).values()].map((group) => createSection(conceptOf(group[0]), group));
