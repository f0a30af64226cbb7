import { flagOf } from '@/utils/flagOf';
import { CustomerCareRepository } from './CustomerCareRepository';
import type { Newsletters } from './NewslettersTypes';

/** The group's shops keep one list for each shopper. */
export const newsletters: Newsletters = {
  load: async () =>
    (await CustomerCareRepository.getSubscriptions()).map(({ isSelected, qrtConceptData }) => ({
      ...qrtConceptData,
      isSelected: flagOf(isSelected) === true,
    })),
  save: (shops) =>
    CustomerCareRepository.updateSubscriptions(
      shops.map(({ isSelected, subscriptionColumnName }) => ({ isSelected, subscriptionColumnName })),
    ),
};
