import type { LoginOrigin } from '@/features/session/AuthConstants';

/** Parameters from the screen that opens sign-in, sign-up or a verification. */
export interface AuthOpener {
  /** Called with the result of the visit, once its screens have closed. */
  onOutcome?: (outcome: AuthOutcome) => void;
  /** Explains that favourites need an account. */
  showFavourites?: boolean;
  loginOriginSource?: LoginOrigin;
  /** Marks the screens of one sign-in, which end together. */
  journey?: object;
}

export type AuthOutcome = 'signed in' | 'guest checkout' | 'closed';

type Visit = AuthOpener & { journey: object };

const finishedJourneys = new WeakSet<object>();

/** Parameters for the next screen of the same visit, such as from sign-in to sign-up. */
export const nextScreenParams = (opener: AuthOpener): Visit => ({ ...opener, journey: opener.journey ?? {} });

/** Tells whether the visit of these parameters has ended. */
export const isFinished = ({ journey }: Visit): boolean => finishedJourneys.has(journey);

/**
 * Ends a visit to sign-in, sign-up or a verification. The first screen to call it counts. Closes the screens, and
 * tells the opener, which continues when the shopper has signed in or goes on as a guest.
 */
export function finishAuthJourney(visit: Visit, outcome: AuthOutcome, close: () => void = () => {}): void {
  if (isFinished(visit)) return;
  finishedJourneys.add(visit.journey);
  close();
  visit.onOutcome?.(outcome);
}
