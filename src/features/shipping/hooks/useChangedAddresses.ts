import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { addressChanges } from '@/features/session/services/addressChanges';
import type { Address } from '@/models/Address';

/** The address book with the shopper's own changes, also when it can't be loaded again after them. */
export function useChangedAddresses(book: Address[]): Address[] {
  const changes = useSelector(({ acceptedChanges }: RootState) => acceptedChanges);
  // biome-ignore lint/correctness/useExhaustiveDependencies: again after each change
  return useMemo(() => addressChanges.applyTo(book), [book, changes]);
}
