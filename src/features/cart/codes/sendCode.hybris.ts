import { buildCartCall, findBasketIds } from '../currentCart';
import { BillingRepository } from '../hybris/BillingRepository';

/** A step of `changeCart`. */
export async function sendCode(voucherId: string): Promise<void> {
  const call = await buildCartCall(await findBasketIds(), { fields: 'FULL' }, { voucherId });
  await BillingRepository.applyVoucher(call);
}
