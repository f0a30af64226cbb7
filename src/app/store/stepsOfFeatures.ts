import { cartAfterSignIn, cartAtStart } from '@/features/cart/cartOfSession';
import type { SessionSteps } from '@/features/session/sessionSteps';

/** What each feature does when a session begins or ends, by what the log calls it. */
export const stepsOfFeatures: Record<string, SessionSteps> = {
  'The basket': { atStart: cartAtStart, afterSignIn: cartAfterSignIn },
};
