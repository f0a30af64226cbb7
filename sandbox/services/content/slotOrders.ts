/** Order of the slots on each shop's department pages. */
import type { ConceptCode } from '../../catalogue/concepts';

const PRODUCTS_FIRST = ['CategorySlot', 'HeroSlot', 'LovedSlot', 'PromoSlot', 'NewSlot', 'MosaicSlot'];
const STORIES_FIRST = ['HeroSlot', 'MosaicSlot', 'CategorySlot', 'NewSlot', 'StoriesSlot', 'LovedSlot'];
const OFFERS_FIRST = ['HeroSlot', 'CategorySlot', 'PromoSlot', 'SaleSlot', 'NewSlot', 'MosaicSlot'];

/** Slots without a name here follow in the page's own order. */
const ORDERS: Partial<Record<ConceptCode, string[]>> = {
  voltari: PRODUCTS_FIRST,
  korvi: PRODUCTS_FIRST,
  dovrin: STORIES_FIRST,
  ombrin: STORIES_FIRST,
  tillo: OFFERS_FIRST,
  fennick: OFFERS_FIRST,
  razzel: ['HeroSlot', 'NewSlot', 'CategorySlot', 'StoriesSlot', 'LovedSlot'],
  nuvella: ['CategorySlot', 'MosaicSlot', 'HeroSlot', 'HomePage-USP-Message', 'LovedSlot'],
};

export function inShopsOrder<Slot extends { slotId: string }>(concept: ConceptCode, slots: Slot[]): Slot[] {
  const order = ORDERS[concept] ?? [];
  const rank = ({ slotId }: Slot) => {
    const at = order.indexOf(slotId);
    return at < 0 ? order.length : at;
  };
  return [...slots].sort((a, b) => rank(a) - rank(b));
}
