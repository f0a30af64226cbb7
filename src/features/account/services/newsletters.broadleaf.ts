/*
 * Joins the country's shops with the applications that an email address is subscribed to. Loading
 * gives a row for each shop, chosen or not, and saving hands the names of the chosen rows to
 * `chooseNewsletters`.
 */
import { ConceptUtils } from '@/utils/ConceptUtils';
import { BLCustomerRepository } from '../broadleaf/BLCustomerRepository';
import { chooseNewsletters, currentName } from '../broadleaf/chooseNewsletters';
import { newsletterShops } from '../newsletterShops';
import type { Newsletters } from './NewslettersTypes';

/** The service knows applications only; the app adds their names. */
export const newsletters: Newsletters = {
  async load(email) {
    // Stored names may be old ones; without `currentName` a subscription to "tl-bh" would not
    // match the row "nv-bh".
    const subscribed = (await BLCustomerRepository.getSubscriptions(email)).map(currentName);
    return newsletterShops().map(({ concept, application }) => ({
      code: concept.toUpperCase(),
      name: ConceptUtils.getConceptName(concept),
      subscriptionColumnName: application,
      isSelected: subscribed.includes(application),
    }));
  },
  save: (shops, email) =>
    chooseNewsletters(
      email,
      shops
        .filter(({ isSelected }) => isSelected)
        .map(({ subscriptionColumnName }) => subscriptionColumnName),
    ),
};
