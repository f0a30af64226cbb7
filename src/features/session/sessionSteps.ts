import type { UnknownAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '@/store/request';
import { providedLater } from '@/utils/providedLater';

export interface SignInEntry {
  onCallback?: RequestCallback;
  /** The merged cart is shown at once, and loaded in full. */
  basketLogin: boolean;
}

/** A feature's steps at the beginning and end of a session. A failing step stops no other. */
export interface SessionSteps {
  /** A guest comes in. */
  atStart?: () => Promise<UnknownAction[]>;
  afterSignIn?: (entry: SignInEntry) => UnknownAction[];
  /** The account's delivery area. Broadleaf sends it with each profile. */
  withProfile?: (selectedDeliveryArea: string, askedAt: number) => Promise<unknown>;
  /** A last word to the back end, with the shopper's token. The shopper waits for it, but not long. */
  beforeSignOut?: () => Promise<void>;
  /** The tokens are gone already, and the store begins anew afterwards. */
  atSignOut?: () => unknown;
}

/** Filled by the app: the session stands below the features that follow it. */
export const sessionSteps = providedLater<Record<string, SessionSteps>>();
