import type { Cart } from './Cart.broadleaf';
import type { Tender } from './Tender';

interface GiftCard {
  id?: string;
  giftCardId?: string;
  giftCardNumber?: string;
  amountUsed?: { amount?: number };
}

interface CreditVoucher {
  voucherCode?: string;
  amountUsed?: { amount?: number };
}

const WALLET_ACCOUNT_LENGTH = 16;

/** Wallet and store credit are accounts of one kind; the wallet's number is as long as a card's. */
export const isWalletNumber = (accountNumber: string | null | undefined): boolean =>
  accountNumber?.length === WALLET_ACCOUNT_LENGTH;

type CartPayments = Pick<
  Cart,
  | 'creditAccountNumber'
  | 'storeCreditAmount'
  | 'loyaltyRedeemedPointsAmount'
  | 'giftCardList'
  | 'dcnVoucherList'
  | 'appliedVoucherCodes'
>;

/** Everything that pays a part of a cart or order: wallet, points, gift cards, vouchers. */
export function getTendersAndCodes(cart: CartPayments): Tender[] {
  const { creditAccountNumber, storeCreditAmount, loyaltyRedeemedPointsAmount: points } = cart;
  const account = isWalletNumber(creditAccountNumber)
    ? { kind: 'wallet' as const }
    : { kind: 'credit' as const, id: creditAccountNumber ?? undefined };
  const accountTenders: Tender[] = [
    { ...account, amount: storeCreditAmount.value },
    { kind: 'points', amount: points.value },
  ];
  return [
    ...(cart.giftCardList as GiftCard[]).map(
      ({ id, giftCardId, giftCardNumber, amountUsed }): Tender => ({
        kind: 'giftCard',
        amount: amountUsed?.amount ?? 0,
        id: giftCardNumber ?? id ?? giftCardId,
        name: giftCardNumber,
      }),
    ),
    ...accountTenders.filter(({ amount }) => amount > 0),
    ...(cart.dcnVoucherList as CreditVoucher[]).map(
      ({ voucherCode, amountUsed }): Tender => ({
        kind: 'creditVoucher',
        amount: amountUsed?.amount ?? 0,
        id: voucherCode,
      }),
    ),
    ...cart.appliedVoucherCodes.map(
      ({ codeUsed, amount, offerRef }): Tender => ({
        kind: 'voucher',
        amount: amount.amount,
        id: codeUsed,
        name: offerRef.name || codeUsed,
      }),
    ),
  ];
}
