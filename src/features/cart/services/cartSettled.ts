import { inTurn } from './changeCart';

/** Resolves once all changes of the cart so far have ended, successful or not. */
export const cartSettled = (): Promise<void> =>
  inTurn(async () => {}, 'checkOut:basketNotLoaded').catch(() => {});
