import { readModel } from '@/models/model';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { BLCustomerRepository } from '../broadleaf/BLCustomerRepository';
import { chooseNewsletters, currentName } from '../broadleaf/chooseNewsletters';
import { Subscription } from '../models/Subscription';
import { newsletterShops } from '../newsletterShops';
import type { Newsletters } from './NewslettersTypes';

/** The service knows applications only; the app adds their names. */
export const newsletters: Newsletters = {
  async load(email) {
    const subscribed = (await BLCustomerRepository.getSubscriptions(email)).map(currentName);
    return readModel(Subscription, {
      qrtConceptSubscriptionData: newsletterShops().map(({ concept, application }) => ({
        isSelected: subscribed.includes(application),
        qrtConceptData: {
          code: concept.toUpperCase(),
          name: ConceptUtils.getConceptName(concept),
          subscriptionColumnName: application,
        },
      })),
    });
  },
  save: (communications, email) =>
    chooseNewsletters(
      email,
      communications
        .filter(({ isSelected }) => isSelected)
        .map(({ subscriptionColumnName }) => subscriptionColumnName),
    ),
};
