import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OccCustomerRepository } from '@/features/account/services/OccCustomerRepository';
import { EXPERIENCES, type Letter } from './Letter';

/** Place and topic go along with a visit to a store. */
export async function sendLetter(letter: Letter): Promise<void> {
  const { experience, fullName, email, mobileNumber, feedback, queries, city, storeName } = letter;
  const isInStore = experience === EXPERIENCES.inStore;
  await OccCustomerRepository.addFeedback({
    pathParams: CommonService.getBasePathParams(),
    params: { appId: ConfigHelper.getAppId(), fields: 'DEFAULT' },
    data: {
      message: feedback,
      name: fullName,
      email,
      platformType: experience,
      mobileNumber,
      ...(isInStore && { city, QvdNumber: letter.varnelRewardNumber, feedbackType: queries, storeName }),
    },
  });
}
