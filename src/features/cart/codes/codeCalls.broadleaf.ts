import { applyCode, removeCartCode } from '../broadleaf/applyCode';
import { storeCartFrom } from '../broadleaf/cartInStore';
import { findBasketId } from '../currentCart';

// Steps of `changeCart`

export async function sendCode(code: string): Promise<void> {
  await storeCartFrom(applyCode('basket', await findBasketId(), code));
}

export async function removeCode(code: string): Promise<void> {
  await storeCartFrom(removeCartCode(await findBasketId(), code));
}
