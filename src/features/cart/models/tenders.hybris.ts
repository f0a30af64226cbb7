import type { Cart } from './Cart.hybris';
import type { Tender } from './Tender';

interface GiftCard {
  id?: string;
  cardNumber?: string;
  amount?: { value?: number };
}

type Paid = Pick<
  Cart,
  | 'appliedGiftCards'
  | 'totalWalletRedeemAmount'
  | 'storeCreditAmount'
  | 'loyaltyDiscount'
  | 'appliedVouchersInfo'
>;

/** Everything that pays a part of a cart or order: wallet, points, gift cards, vouchers. */
export function tendersOf(cart: Paid): Tender[] {
  const {
    appliedGiftCards,
    totalWalletRedeemAmount: wallet,
    storeCreditAmount: credit,
    loyaltyDiscount,
  } = cart;
  const giftCards = (appliedGiftCards?.giftCards ?? []) as GiftCard[];
  const purses: Tender[] = [
    { kind: 'wallet', amount: wallet.value },
    { kind: 'credit', amount: credit.value },
    { kind: 'points', amount: loyaltyDiscount.value },
  ];
  return [
    ...giftCards.map(
      ({ id, cardNumber, amount }): Tender => ({
        kind: 'giftCard',
        amount: amount?.value ?? 0,
        id,
        name: cardNumber,
      }),
    ),
    ...purses.filter(({ amount }) => amount > 0),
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

/** True when nothing is left to pay. */
export const isCovered = (cart: Cart): boolean => cart.entries.length > 0 && cart.totalPrice.value <= 0;
