import type { LoginOrigin } from '@/features/session/AuthConstants';

/** Parameters from the screen that opens sign-in, sign-up or a verification. */
export interface AuthOpener {
  /** Called with the result of the journey, once its screens have closed. */
  onOutcome?: (outcome: AuthOutcome) => void;
  /** Explains that favourites need an account. */
  showFavourites?: boolean;
  loginOriginSource?: LoginOrigin;
  /** Marks the screens of one sign-in, which end together. */
  journey?: object;
}

/** Values for a new account that a guest's order has already. */
export interface GuestValues {
  fullName: string;
  emailId: string;
  mobileNumber: string;
  /** The number was confirmed with the order. */
  mobileVerified: boolean;
  orderCode: string;
}

/** Parameters of sign-in, sign-up and verification. */
export interface AuthParams extends AuthOpener, Partial<GuestValues> {
  fromBasket?: boolean;
  showCheckoutAsGuest?: boolean;
  isFromSignIn?: boolean;
  isFromSignUp?: boolean;
}

export type AuthOutcome = 'signed in' | 'guest checkout' | 'closed';

export type Journey = AuthOpener & { journey: object };

const finishedJourneys = new WeakSet<object>();

/** Parameters for the next screen of the same journey, such as from sign-in to sign-up. */
export const nextScreenParams = <Params extends AuthOpener>(params: Params): Params & Journey => ({
  ...params,
  journey: params.journey ?? {},
});

/** Tells whether the journey of these parameters has ended. */
export const isFinished = ({ journey }: Journey): boolean => finishedJourneys.has(journey);

/**
 * Ends a journey through sign-in, sign-up or a verification. The first screen to call it counts. Closes the screens, and
 * tells the opener, which continues when the shopper has signed in or goes on as a guest.
 */
export function finishAuthJourney(params: Journey, outcome: AuthOutcome, close: () => void = () => {}): void {
  if (isFinished(params)) return;
  finishedJourneys.add(params.journey);
  close();
  params.onOutcome?.(outcome);
}
