import type { Entries } from '@/features/cart/models/Entries';
import type { Way } from './Way';

/** This root's delivery step sorts out by itself what comes how, and asks the back end what is left. */
export const ownGates = {
  isDivided: (_lines: readonly Entries[]): boolean => false,
  findShortage: async (): Promise<Entries | undefined> => undefined,
  keepOnly: async (_way: Way): Promise<void> => {},
  isGuestWelcome: (): boolean => true,
  isVirtual: (_lines: readonly Entries[]): boolean => false,
};
