import { inTurn } from './changeCart';

/** Resolves once every change of the cart that was asked for so far has ended, well or badly. */
export const cartSettled = (): Promise<void> =>
  inTurn(async () => {}, 'checkOut:basketNotLoaded').catch(() => {});
