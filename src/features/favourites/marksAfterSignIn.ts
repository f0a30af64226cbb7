import type { SessionSteps } from '@/features/session/sessionSteps';
import { Logger } from '@/utils/Logger';

/** Loads the shopper's favourites after the sign-in. The code is fetched only then, because guests don't need it. */
export const marksAfterSignIn: SessionSteps['afterSignIn'] = () => {
  import('./services/listCore').then(
    ({ listCore }) => listCore.refresh(),
    (error) => Logger.warn('Loading the lists failed', error),
  );
  return [];
};
