import { chooseNewsletters } from '@/features/account/broadleaf/chooseNewsletters';
import { newsletterShops } from '@/features/account/newsletterShops';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

/** Subscribes a new shopper to the newsletter. Nothing waits for it. */
export function subscribeToNewsletter(email: string): void {
  const applications = newsletterShops().map(({ application }) => application);
  chooseNewsletters(email, applications).catch((error) =>
    Logger.warn('The newsletter could not be ordered', messageOf(error)),
  );
}
