import { applyCode } from '../broadleaf/applyCode';
import { storeCartFrom } from '../broadleaf/cartInStore';
import { findBasketId } from '../currentCart';

/** A step of `changeCart`. */
export async function sendCode(code: string): Promise<void> {
  await storeCartFrom(applyCode('basket', await findBasketId(), code));
}
