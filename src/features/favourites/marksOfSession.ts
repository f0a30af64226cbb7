import type { SessionSteps } from '@/features/session/sessionSteps';
import { Logger } from '@/utils/Logger';

/** Hearts are lit once the lists have been read; until somebody signs in none of this code is needed. */
export const marksAfterSignIn: SessionSteps['afterSignIn'] = () => {
  import('./services/listCore').then(
    ({ listCore }) => listCore.refresh(),
    (error) => Logger.warn('The lists did not load', error),
  );
  return [];
};
