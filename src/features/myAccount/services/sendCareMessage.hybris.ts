/*
 * Sends a care message to the Hybris back end, with the chosen experience as its platform type.
 */
import { CustomerCareRepository } from '@/features/account/services/CustomerCareRepository';
import { type CareMessage, EXPERIENCES } from './CareMessage';

/** Place and topic are only sent for a visit to a store. */
export async function sendCareMessage(message: CareMessage): Promise<void> {
  const { experience, fullName, email, mobileNumber, feedback, queries, city, storeName } = message;
  const isInStore = experience === EXPERIENCES.inStore;
  // Spreading false adds nothing, so without a store visit these keys are absent from the record,
  // not merely undefined.
  await CustomerCareRepository.sendFeedback({
    message: feedback,
    name: fullName,
    email,
    platformType: experience,
    mobileNumber,
    ...(isInStore && { city, QvdNumber: message.varnelRewardNumber, feedbackType: queries, storeName }),
  });
}
