import { UserActions } from '@/features/session/state/UserActions';
import type { RequestResult } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';

/** Finds the session of the last run again, or begins a guest's. The profile follows while the app opens. */
export const restoreSession = (): Promise<RequestResult> =>
  new Promise((callback) => {
    StoreProviderService.getStore().dispatch(UserActions.refreshTokens({ callback, initialLaunch: true }));
  });
