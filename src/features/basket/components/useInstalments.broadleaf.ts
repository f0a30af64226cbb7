import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import { type InstalmentInfo, takes } from '@/features/payment/ways/offeredModes';
import { roundAmount } from '@/utils/money';

/** The amount of one instalment is shown only where the number of instalments is known. */
export function useInstalments({ instalmentInfo, totalPrice, paymentCost }: Cart) {
  const value = roundAmount(totalPrice.value - paymentCost.value);
  const { tabby, tamara } = (instalmentInfo ?? {}) as InstalmentInfo;
  const offer = (terms: InstalmentInfo['tamara'] = {}) => {
    const { installments_count: installmentsCount = 0 } = terms;
    return {
      eligible: installmentsCount > 0 && takes(terms, value),
      installmentsCount,
    };
  };
  return { tabby: offer(tabby), tamara: offer(tamara) };
}
