import type { SessionSteps } from '@/features/session/sessionSteps';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';
import { guestCartsByCountry } from './services/guestCartsByCountry';
import { savedGuestCart } from './services/savedCarts';
import { CartActions } from './state/CartActions';
import { orderChoices } from './state/orderChoices';

async function forgetLinesSetAsideByGuest(): Promise<void> {
  const { linesSetAside } = await import('./services/linesSetAside');
  await linesSetAside.forgetGuestLines();
}

export const cartSessionSteps: SessionSteps = {
  /**
   * A guest finds the last basket of this country again. Hybris opens one for everybody, Broadleaf with the first add.
   */
  async atGuestStart() {
    orderChoices.restore();
    const savedCart = (await guestCartsByCountry.moveCurrentBack()) ?? (await savedGuestCart());
    if (savedCart) dispatch(CartActions.getCart({ fields: 'BASIC' }));
    else if (isHybris) dispatch(CartActions.openCart());
  },
  /**
   * Opens the shopper's basket, and merges the guest's into it. Whoever signs in to check out is that guest, and goes on with
   * what was chosen; after any other sign-in, that isn't the shopper's.
   */
  afterSignIn(entry) {
    dispatch(CartActions.openCart(entry));
    if (entry.initialLaunch) return orderChoices.restore();
    return entry.basketLogin ? undefined : orderChoices.forgetAll();
  },
  /** Sends the removals that could still be undone, and puts lines that were set aside back. */
  async beforeSignOut() {
    const [{ sendWaitingRemovals }, { linesSetAside }] = await Promise.all([
      import('./services/sendWaitingRemovals'),
      import('./services/linesSetAside'),
    ]);
    await sendWaitingRemovals.current()?.();
    await linesSetAside.returnToCart(true);
  },
  /** A guest who changes the country finds the basket again, with all that was chosen for it. */
  async atSessionEnd(wasSignedIn) {
    if (wasSignedIn) await orderChoices.forgetAll();
    await forgetLinesSetAsideByGuest();
  },
};

/** Tells whether there is a basket to load or to create. */
export const shouldOpenCart = async (): Promise<boolean> =>
  isHybris || (await StorageService.isLoggedInUser()) || Boolean(await savedGuestCart());
