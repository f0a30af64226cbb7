import { providedLater } from '@/utils/providedLater';

interface SignInEntry {
  /** The merged cart is shown at once, and loaded in full. */
  basketLogin: boolean;
}

/** A feature's steps at the beginning and end of a session. A failing step stops no other. */
export interface SessionSteps {
  /** Runs when a guest's session begins. */
  atGuestStart?: () => unknown;
  afterSignIn?: (entry: SignInEntry) => unknown;
  /** The account's delivery area. Broadleaf sends it with each profile. */
  withProfile?: (selectedDeliveryArea: string, requestedAt: number) => Promise<unknown>;
  /** Last calls to the back end with the shopper's token. The shopper waits for them, but not long. */
  beforeSignOut?: () => Promise<void>;
  /**
   * Runs after the tokens are deleted, and before the store is emptied. A guest's session also ends, when the country
   * changes.
   */
  atSessionEnd?: (wasSignedIn: boolean) => unknown;
}

/** Provided by the app, because the session lies below the features with steps. */
export const sessionSteps = providedLater<Record<string, SessionSteps>>();

export const featureSteps = (): [feature: string, steps: SessionSteps][] =>
  Object.entries(sessionSteps.current() ?? {});
