/*
 * Loads and saves the signed-in shopper's newsletters, so the email address isn't used. Saved
 * choices are noted in `choices` and laid over later lists, which may lag behind.
 */
import { Concept } from '@/models/Concept';
import { readModel } from '@/models/model';
import { acceptedFields } from '@/store/acceptedFields';
import { flagOf } from '@/utils/flagOf';
import { CustomerCareRepository } from './CustomerCareRepository';
import type { Newsletters } from './NewslettersTypes';

const choices = acceptedFields('newsletters');

/** The group's shops keep one list for each shopper. */
export const newsletters: Newsletters = {
  async load() {
    const records = await CustomerCareRepository.getSubscriptions();
    const chosenShops = choices.applyTo<Partial<Record<string, boolean>>>({});
    return records.flatMap(({ isSelected, qrtConceptData: shop }) => {
      // Nobody can tell which shop it would be.
      if (!shop?.code) return [];
      const { imageUrl } = readModel(Concept, shop);
      // A noted choice wins even when it is false, because `??` passes on only null and undefined.
      // Without one, anything but a clear true counts as not chosen.
      return { ...shop, imageUrl, isSelected: chosenShops[shop.code] ?? flagOf(isSelected) === true };
    });
  },
  // The back end knows shops by column name, the notes by `code`, the key that `load` looks up.
  save: (shops) =>
    choices.noteAfter(
      CustomerCareRepository.updateSubscriptions(
        shops.map(({ isSelected, subscriptionColumnName }) => ({ isSelected, subscriptionColumnName })),
      ),
      () => Object.fromEntries(shops.map(({ code, isSelected }) => [code, isSelected])),
    ),
};
