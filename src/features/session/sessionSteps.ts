import { providedLater } from '@/utils/providedLater';
import { attempt } from './state/attempt';

interface SignInEntry {
  /** The merged cart is shown at once, and loaded in full. */
  basketLogin: boolean;
  /** The session of the last run goes on. */
  initialLaunch: boolean;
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

/** Runs one step of all features, one after another. */
export async function runSteps<Name extends keyof SessionSteps>(
  name: Name,
  run: (step: NonNullable<SessionSteps[Name]>) => unknown,
): Promise<void> {
  for (const [feature, { [name]: step }] of Object.entries(sessionSteps.current() ?? {}))
    if (step) await attempt(`${feature}, ${name}`, () => run(step));
}
