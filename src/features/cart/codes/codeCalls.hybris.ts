import { dispatch } from '@/store/dispatch';
import { buildCartCall, currentCartState, findBasketIds } from '../currentCart';
import { BillingRepository } from '../hybris/BillingRepository';
import { CartActions } from '../state/CartActions';

// Steps of `changeCart`

export async function sendCode(voucherId: string): Promise<void> {
  const call = await buildCartCall(await findBasketIds(), { fields: 'FULL' }, { voucherId });
  const cart = await BillingRepository.applyVoucher(call);
  const { basketData } = currentCartState();
  if (basketData?.code === cart.code) dispatch(CartActions.saveCart({ ...basketData, ...cart }));
}

export async function removeCode(code: string): Promise<void> {
  await BillingRepository.deleteVoucher(await buildCartCall(await findBasketIds()), code);
}
