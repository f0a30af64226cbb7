import type { Entries } from '../models/Entries';

/** This root's delivery step brings each line in its own way: none has to leave the cart. */
export const setAside = {
  forgetGuest: async (): Promise<void> => {},
  take: async (_lines: readonly Entries[]): Promise<void> => {},
  bringBack: async (_isQuiet = false): Promise<void> => {},
};
