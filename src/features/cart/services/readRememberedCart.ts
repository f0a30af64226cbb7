import { classifyFailure } from '@/api/classifyFailure';
import { pause } from '@/platform/pause';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { isCartRefused, isRememberedCartGone, isTokenRefused } from '../missingCart';

/** Single instances of a gateway may refuse what others know. */
export const waitForOtherInstance = (): Promise<void> => pause(2000);
/** Time for which a cart is refused without a word of whether it is gone, before another one takes its place. */
const LONGEST_REFUSAL_MS = 600_000;

const KEY = LocalStorageKeys.CART_REFUSED;

/** True for failures that may last for ever. A refused token counts, because the read was already repeated with a new one. */
const isRefused = (error: unknown): boolean =>
  isTokenRefused(error) || ['refused', 'faulted'].includes(classifyFailure(error));

async function readCart<Cart>(read: () => Promise<Cart>): Promise<Cart> {
  const cart = await read();
  await LocalStorage.remove(KEY);
  return cart;
}

/** Reads a cart; undefined if that is refused, which alone doesn't prove that the cart is gone. */
export const readCartUnlessRefused = <Cart>(read: () => Promise<Cart>): Promise<Cart | undefined> =>
  readCart(read).catch((error) => {
    if (!isRefused(error)) throw error;
    return undefined;
  });

/**
 * Reads a remembered cart; undefined when it is gone. Its ids stay until those of another cart take their place: a gateway
 * without its service refuses that, too.
 */
export async function readRememberedCart<Cart>(
  cartId: string,
  read: () => Promise<Cart>,
): Promise<Cart | undefined> {
  try {
    return await readCart(read);
  } catch (error) {
    if (isCartRefused(error)) return undefined;
    if (!isRefused(error)) throw error;
  }
  await waitForOtherInstance();
  try {
    return await readCart(read);
  } catch (error) {
    if (isRememberedCartGone(error)) return undefined;
    if (!isRefused(error)) throw error;
    const refusal = await LocalStorage.get<{ cartId: string; since: number }>(KEY);
    const since = refusal?.cartId === cartId ? refusal.since : Date.now();
    await LocalStorage.set(KEY, { cartId, since });
    if (Date.now() - since < LONGEST_REFUSAL_MS) throw error;
    return undefined;
  }
}
