import { ClickEvents, PageTypeEvents } from '@/features/experiments/vocabulary';

const listType = 'pdp_reco';

/** Analytics events of the product page's rails. */
export const railEvents = {
  alsoViewed: {
    seen: PageTypeEvents.IMPRESSION_EVENT_pdp_customerAlsoViewd_monetate,
    pressed: PageTypeEvents.CLICK_EVENT_pdp_customerAlsoViewd_monetate,
    listType,
  },
  boughtTogether: {
    seen: PageTypeEvents.IMPRESSION_EVENT_pdp_GoesWellWith_monetate,
    pressed: PageTypeEvents.CLICK_EVENT_pdp_GoesWellWith_monetate,
    listType,
  },
  sameSeller: {
    seen: ClickEvents.MARKETPLACE_RECOMMENDATION_PDP,
    pressed: ClickEvents.MARKETPLACE_RECOMMENDATION_CLICK_PDP,
    listType,
  },
  similar: { listType },
  youMayLike: { pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT, listType },
};
