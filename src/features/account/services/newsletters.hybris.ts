import { HybrisCustomerRepository } from './HybrisCustomerRepository';
import type { Newsletters } from './NewslettersTypes';

/** The group's shops keep one list for each shopper. */
export const newsletters: Newsletters = {
  load: HybrisCustomerRepository.getSubscriptions,
  save: (communications) => HybrisCustomerRepository.updateSubscriptions(communications),
};
