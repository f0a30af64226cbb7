import { flagOf } from '@/utils/flagOf';
import { CustomerCareRepository } from './CustomerCareRepository';
import type { Newsletters } from './NewslettersTypes';

/** The group's shops keep one list for each shopper. */
export const newsletters: Newsletters = {
  load: async () =>
    (await CustomerCareRepository.getSubscriptions()).flatMap(({ isSelected, qrtConceptData: shop }) =>
      // Nobody can tell which shop it would be.
      shop?.code ? { ...shop, isSelected: flagOf(isSelected) === true } : [],
    ),
  save: (shops) =>
    CustomerCareRepository.updateSubscriptions(
      shops.map(({ isSelected, subscriptionColumnName }) => ({ isSelected, subscriptionColumnName })),
    ),
};
