import type { UnknownAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '@/store/request';
import { providedLater } from '@/utils/providedLater';

export interface SignInEntry {
  onCallback?: RequestCallback;
  /** The merged cart is shown at once, and loaded in full. */
  basketLogin: boolean;
}

/** What a feature does when a session begins or ends. No step harms another one. */
export interface SessionSteps {
  /** A guest comes in. */
  atStart?: () => Promise<UnknownAction[]>;
  afterSignIn?: (entry: SignInEntry) => UnknownAction[];
  /** What the account says of where its shopper wants things brought; told with each profile in the Broadleaf root. */
  withProfile?: (selectedDeliveryArea: string, askedAt: number) => Promise<unknown>;
  /** A last word to the back end, with the shopper's token. The shopper waits for it, but not long. */
  beforeSignOut?: () => Promise<void>;
  /** The tokens are gone already, and the store begins anew afterwards. */
  atSignOut?: () => unknown;
}

/** Filled by the app: the session stands below the features that follow it. */
export const sessionSteps = providedLater<Record<string, SessionSteps>>();
