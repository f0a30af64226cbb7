import type { Entries } from '@/features/cart/models/Entries';
import type { Way } from './Way';

/** The Hybris back end checks stock and ways of delivery in the delivery step. */
export const ownGates = {
  isDivided: (_lines: readonly Entries[]): boolean => false,
  findShortage: async (): Promise<Entries | undefined> => undefined,
  keepOnly: async (_way: Way): Promise<void> => {},
  isGuestWelcome: (): boolean => true,
  isVirtual: (_lines: readonly Entries[]): boolean => false,
};
