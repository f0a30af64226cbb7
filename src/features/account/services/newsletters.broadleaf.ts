import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { BLCustomerRepository } from '../broadleaf/BLCustomerRepository';
import { Subscription } from '../models/Subscription';
import { newsletterShops } from '../newsletterShops';
import type { Newsletters } from './NewslettersTypes';

/** Who has subscribed to a shop that has another brand's name by now. */
const RENAMED: Partial<Record<string, string>> = { 'tl-bh': 'nv-bh' };

/** The service knows applications; what they are called and which there are, the app knows. */
export const newsletters: Newsletters = {
  async load(email) {
    const { applications } = await BLCustomerRepository.getSubscriptions(email);
    const chosen = applications.map((name) => RENAMED[name] ?? name);
    return readModel(Subscription, {
      language: ConfigHelper.getLanguage(),
      qrtConceptSubscriptionData: newsletterShops().map(({ concept, application }) => ({
        isSelected: chosen.includes(application),
        qrtConceptData: {
          code: concept.toUpperCase(),
          name: ConceptUtils.getConceptName(concept),
          subscriptionColumnName: application,
        },
      })),
    });
  },
  save: (communications, email) =>
    BLCustomerRepository.updateSubscriptions({
      email,
      language: ConfigHelper.isEnglishLanguage() ? 'english' : 'arabic',
      applications: communications
        .filter(({ isSelected }) => isSelected)
        .map(({ subscriptionColumnName }) => subscriptionColumnName),
    }),
};
