/*
 * Sends a letter to the Hybris back end as feedback, with the chosen experience as its platform
 * type.
 */
import { CustomerCareRepository } from '@/features/account/services/CustomerCareRepository';
import { EXPERIENCES, type Letter } from './Letter';

/** Place and topic are only sent for a visit to a store. */
export async function sendLetter(letter: Letter): Promise<void> {
  const { experience, fullName, email, mobileNumber, feedback, queries, city, storeName } = letter;
  const isInStore = experience === EXPERIENCES.inStore;
  // Spreading false adds nothing, so the store's keys are absent from the record unless the visit
  // was in a store.
  await CustomerCareRepository.addFeedback({
    message: feedback,
    name: fullName,
    email,
    platformType: experience,
    mobileNumber,
    ...(isInStore && { city, QvdNumber: letter.varnelRewardNumber, feedbackType: queries, storeName }),
  });
}
