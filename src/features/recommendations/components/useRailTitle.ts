import { useSelector } from 'react-redux';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RecommendationTypes as Rails, ABTestSlotNode as Slots } from '@/features/experiments/vocabulary';
import { MonetateMetadata } from '@/models/MonetateMetadata';
import { ObjectMapper } from '@/models/ObjectMapper';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import { IVueRecoRailSlotID as VueRails } from '@/utils/constants/recommendations';

const { cartReco, pdpReco } = GACustomDimensionKey;

/** Editors' slots by page and rail. Each of the two services that draw rails has its own. */
const SLOTS: Record<string, Partial<Record<string, string>>> = {
  [pdpReco]: {
    [Rails.YOU_MAY_ALSO_LIKE]: Slots.PDPYouMayLikeMonetate,
    [Rails.CUSTOMERS_RECENTLY_BOUGHT]: Slots.CrossSelling,
    [Rails.CUSTOMERS_ALSO_VIEWED]: Slots.CustomersAlsoViewed,
  },
  [cartReco]: {
    [Rails.YOU_MAY_ALSO_LIKE]: Slots.CartYouMayLike,
    [Rails.FREE_SHIPPING]: Slots.CartRecFreeShipping,
  },
  pdp: {
    [VueRails.YML]: Slots.PDPYouMayLikeVue,
    [VueRails.GoesWellWith]: Slots.CrossSellingFromVue,
    [VueRails.customersAlsoViewd]: Slots.CustomersAlsoViewedFromVue,
  },
  cart: {
    [VueRails.YML]: Slots.CartYouMayLikeVue,
    [VueRails.freeShipping]: Slots.CartRecFreeShippingFromVue,
  },
};

/** The heading that editors try out for a rail, else its usual one. */
export function useRailTitle(page: string, rail: string, defaultTitle: string): string {
  const slot = SLOTS[page]?.[rail] ?? '';
  const trialTitle = useSelector(ExperimentSelector.railTitles)?.[slot];
  return (
    (trialTitle && ObjectMapper.deserialize(MonetateMetadata, trialTitle).getDisplayText) || defaultTitle
  );
}
