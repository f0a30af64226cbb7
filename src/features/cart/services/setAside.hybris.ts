import type { CartLine } from '../models/CartLine';

/** Hybris delivers each line in its own way, so no line has to leave the cart. */
export const setAside = {
  forgetGuest: async (): Promise<void> => {},
  take: async (_lines: readonly CartLine[]): Promise<void> => {},
  bringBack: async (_isQuiet = false): Promise<void> => {},
};
