import { CustomerCareRepository } from './CustomerCareRepository';
import type { Newsletters } from './NewslettersTypes';

/** The group's shops keep one list for each shopper. */
export const newsletters: Newsletters = {
  load: CustomerCareRepository.getSubscriptions,
  save: (communications) => CustomerCareRepository.updateSubscriptions(communications),
};
