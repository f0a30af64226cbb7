import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import { renewSession } from '@/features/session/broadleaf/blSession';
import { UserActions } from '@/features/session/state/UserActions';
import { StorageService } from '@/storage/StorageService';
import type { RequestResult } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { Logger } from '@/utils/Logger';

const asGuest: RequestResult = { status: true, message: '' };

const isEnded = (error: unknown): boolean =>
  error instanceof ApiClientError && error.details.statusCode === HttpStatusCode.Unauthorized;

/**
 * Finds the session of the last run again; a guest has none. One that the server has ended leaves a guest, one
 * that it cannot be asked about is no reason to sign the shopper out.
 */
export async function restoreSession(): Promise<RequestResult> {
  if (!(await StorageService.isLoggedInUser())) return asGuest;
  const { dispatch } = StoreProviderService.getStore();
  try {
    const token = await renewSession();
    return await new Promise((authCallback) => {
      dispatch(UserActions.saveUserToken({ token, initialLaunch: true, authCallback }));
    });
  } catch (error) {
    Logger.warn('The session could not be renewed', error);
    if (!isEnded(error)) return { status: false, message: '' };
    dispatch(UserActions.userLogOut());
    return asGuest;
  }
}
