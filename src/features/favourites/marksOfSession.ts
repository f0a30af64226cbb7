import type { SessionSteps } from '@/features/session/sessionSteps';
import { Logger } from '@/utils/Logger';

/** Reads the marks of hearts after the sign-in. Loaded then, because guests don't need this code. */
export const marksAfterSignIn: SessionSteps['afterSignIn'] = () => {
  import('./services/listCore').then(
    ({ listCore }) => listCore.refresh(),
    (error) => Logger.warn('Loading the lists failed', error),
  );
  return [];
};
