import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from './Cart.hybris';
import type { Tender } from './Tender';

type CartPayments = Pick<
  Cart,
  'appliedGiftCards' | 'totalWalletRedeemAmount' | 'loyaltyDiscount' | 'appliedVouchersInfo'
>;

/** Everything that pays a part of a cart or order: wallet, points, gift cards, vouchers. */
export function getTendersAndCodes(cart: CartPayments): Tender[] {
  const { appliedGiftCards, totalWalletRedeemAmount: wallet, loyaltyDiscount } = cart;
  const accountTenders: Tender[] = [
    // Where the wallet is switched off, its money is plain credit.
    { kind: ConfigHelper.isOvantiPayWallet() ? 'wallet' : 'credit', amount: wallet.value },
    { kind: 'points', amount: loyaltyDiscount.value },
  ];
  return [
    ...appliedGiftCards.giftCards.map(
      ({ id, cardNumber, amount }): Tender => ({
        kind: 'giftCard',
        amount: amount.value,
        id,
        name: cardNumber,
      }),
    ),
    ...accountTenders.filter(({ amount }) => amount > 0),
    ...cart.appliedVouchersInfo.map(
      ({ voucherCode, name, appliedValue }): Tender => ({
        kind: 'voucher',
        amount: appliedValue?.value ?? 0,
        id: voucherCode,
        name,
      }),
    ),
  ];
}
