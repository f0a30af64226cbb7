import type { CartLine } from '@/features/cart/models/CartLine';
import type { Way } from './Way';

/** The Hybris back end checks stock and ways of delivery in the delivery step. */
export const ownGates = {
  isDivided: (_lines: readonly CartLine[]): boolean => false,
  findShortage: async (): Promise<CartLine | undefined> => undefined,
  keepOnly: async (_way: Way): Promise<void> => {},
  isGuestWelcome: (): boolean => true,
  isVirtual: (_lines: readonly CartLine[]): boolean => false,
};
