import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import { addressChanges, isDeliverable } from '@/features/session/services/addressChanges';
import type { Address } from '@/models/Address';

/** Adds the shopper's own changes to the address book, also when it can't be loaded again after them. */
export const createBookSelector = (selectBook: (state: RootState) => Address[]) =>
  createSelector([selectBook, ({ acceptedChanges }: RootState) => acceptedChanges], (book) =>
    addressChanges.applyTo(book).filter(isDeliverable),
  );
