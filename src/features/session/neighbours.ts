import type { UnknownAction } from '@reduxjs/toolkit';
import { cartAfterSignIn, cartAtStart } from '@/features/cart/cartOfSession';
import type { RequestCallback } from '@/store/request';

type Fields = Record<string, unknown>;

export interface CartEntry {
  onCallback?: RequestCallback;
  /** The merged cart is shown at once, and loaded in full. */
  basketLogin: boolean;
}

/** What the session asks of other features, each at one place. */
export const neighbours = {
  /** Opens a guest's cart: the stored one, else a new one. */
  cartAtStart,
  /** Loads favourites, lists and cart of whoever has signed in, and merges the guest's cart into it. */
  afterSignIn: (entry: CartEntry): UnknownAction[] => cartAfterSignIn(entry),
  /** Other features' steps of a sign-out, by what the log calls them. Each runs, whatever the others do. */
  atSignOut: {} as Record<string, (wasSignedIn: boolean) => Promise<unknown>>,
  /** Ends the shopper's messages on this phone. Needs the shopper's token. */
  removeNotificationDevice: async (): Promise<void> => {},

  /** Keeps the area that the shopper had chosen before. */
  saveAreaCode: (_areaCode: string): UnknownAction[] => [],
  /** A page of saved payment accounts as the app's cards. */
  convertBLCardToSavedCard: ({ content = [] }: { content?: Fields[] }): Fields[] => content,
};
