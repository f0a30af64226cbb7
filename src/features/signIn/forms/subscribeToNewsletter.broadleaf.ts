import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { newsletterShops } from '@/features/account/newsletterShops';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

/** A new shopper wants the newsletter. Nobody waits for it. */
export function subscribeToNewsletter(email: string): void {
  const language = ConfigHelper.isEnglishLanguage() ? 'english' : 'arabic';
  BLCustomerRepository.updateSubscriptions({
    email,
    language,
    applications: newsletterShops().map(({ application }) => application),
  }).catch((error) => Logger.warn('The newsletter could not be ordered', messageOf(error)));
}
