import type { CartLine } from '../models/CartLine';

/** Hybris delivers each line in its own way, so no line has to leave the cart. */
export const linesSetAside = {
  forgetGuestLines: async (): Promise<void> => {},
  moveFromCart: async (_lines: readonly CartLine[]): Promise<void> => {},
  returnToCart: async (_isQuiet = false): Promise<void> => {},
};
