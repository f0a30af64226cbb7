import { isRenewalRefused } from '@/api/sessionRefusals';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TokenRecord } from '@/storage/tokenStorage';
import { restoreAcceptedChanges } from '@/store/acceptedChanges';
import { messageOf, type RequestResult } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { leftoverData } from './leftoverData';
import { shopperSession } from './shopperSession';

let isNoticeDue = false;

/** Tells shoppers that the back end has ended their session. */
export const signOutNotice = {
  show: (): void => AlertHelper.error({ message: I18nService.t('myAccount:sessionEnded') }),
  /** Tells once about a session that ended before there was a screen. */
  showIfDue(): void {
    if (isNoticeDue) signOutNotice.show();
    isNoticeDue = false;
  },
};

/** Restores the session of the last run. When it has ended, the shopper's data is deleted. */
export async function restoreSession(loadToken: () => Promise<TokenRecord>): Promise<RequestResult> {
  try {
    if (!(await leftoverData.isMarked())) {
      restoreAcceptedChanges();
      return await shopperSession.enter(await loadToken(), { initialLaunch: true });
    }
  } catch (error) {
    Logger.warn('The session could not be renewed', messageOf(error));
    if (!isRenewalRefused(error)) return { status: false, message: '' };
  }
  isNoticeDue = true;
  return shopperSession.signOut(true);
}
