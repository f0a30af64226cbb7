import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { listOfRail } from '@/features/recommendations/components/listOfRail';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { isHybris } from '@/root';

export const youMayAlsoLikeEvents = {
  ...(isHybris && {
    seen: PageTypeEvents.IMPRESSION_EVENT_Cart_youmaylike_monetate,
    pressed: PageTypeEvents.CLICK_EVENT_Cart_youmaylike_monetate,
    reco: { name: 'you_may_also_like', recoPage: 'Cart' },
  }),
  listType: 'cart_reco',
};

export const basketList = {
  listId: '',
  listName: 'cart',
  listType: 'cart_reco',
  listQuery: '',
};

/** Opens a recommended product. The recommendation's id is passed on for the events of its page. */
export const openRecommendedProduct = (
  product: SearchProduct,
  index: number,
  correlationIdCode = '',
  railTitle = '',
): void =>
  openProduct(tileFacts(product), {
    from: 'Basket',
    list: listOfRail('basket', railTitle, {
      listId: String(index),
      listName: 'you_may_also_like',
      listType: 'cart_reco',
    }),
    more: correlationIdCode ? { correlationIdCode } : undefined,
  });
