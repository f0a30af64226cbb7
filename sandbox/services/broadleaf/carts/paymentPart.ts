import type { Cart } from '../../../cart/Cart';
import { inDollars } from '../../../catalogue/prices';
import type { Language } from '../../../catalogue/types';
import { offerFor } from '../../../payment/cardOffers';
import { cashFees } from '../../../payment/cashFee';
import { chosenWay, paymentStateOf } from '../../../payment/tenders';
import { barredLines, INSTALMENTS, waysFor } from '../../../payment/waysToPay';
import type { Account } from '../../../people/accounts';
import type { World } from '../../../world';
import { codeOf } from '../wayCodes';
import { moneyIn } from './moneyIn';

/** Wallet and store credit are accounts. A wallet's number has sixteen digits. */
export const walletAccountOf = ({ id }: Account): string => `9784${id}`.padEnd(16, '0');
export const creditAccountOf = ({ id }: Account): string => `CR${id}`;

/** The cart's costs beyond its goods, its payments, and the rest to pay. */
export function paymentPart(world: World, cart: Cart, language: Language, account?: Account) {
  const money = moneyIn(cart.country);
  const { payments, left, cashFee, priced } = paymentStateOf(world, cart);
  const sumOf = (...kinds: string[]) =>
    payments.filter(({ kind }) => kinds.includes(kind)).reduce((sum, { amount }) => sum + amount, 0);
  const credit = sumOf('wallet', 'credit');
  const hasWallet = cart.tenders.some(({ kind }) => kind === 'wallet');
  const ways = waysFor(cart, { priced, left });
  const limitsOf = (name: string) => {
    const way = ways.find((one) => one.name === name);
    return way && { eligible: way.isOpen, lower_threshold: way.from, upper_threshold: way.upTo };
  };
  const offer = offerFor(cart.cardBin);
  const way = chosenWay(cart);
  return {
    /** Repeated in each group of the cart. */
    way: { paymentMode: way && codeOf(way), COD_STATUS: way === 'cash' ? 'SELECTED' : 'NOT_SELECTED' },
    fee:
      cashFee > 0
        ? [
            {
              id: 'COD_CHARGE',
              sku: 'COD_CHARGE',
              productId: '',
              name: 'COD_CHARGE',
              quantity: 1,
              unitPrice: money(cashFee),
              total: money(cashFee),
              internalAttributes: { ITEM_TYPE: 'EXTRA_FEE' },
            },
          ]
        : [],
    cardAdjustments:
      offer && priced.cardSaving > 0
        ? [
            {
              amount: money(priced.cardSaving),
              offerRef: { id: offer.bin, name: offer.title[language], attributes: {} },
            },
          ]
        : [],
    feesTotal: money(cashFee),
    totals: {
      actualCartTotal: money(left),
      totalPriceInUSD: { amount: inDollars(left, cart.country), currency: 'USD' },
      giftCardList: payments
        .filter(({ giftCard }) => giftCard)
        .map(({ giftCard, amount }) => ({
          id: giftCard,
          giftCardNumber: giftCard,
          amountUsed: money(amount),
        })),
      dcnVoucherList: payments
        .filter(({ voucher }) => voucher)
        .map(({ voucher, amount }) => ({ voucherCode: voucher, amountUsed: money(amount) })),
      ...(credit > 0 &&
        account && {
          storeCreditAmount: money(credit),
          creditAccountNumber: hasWallet ? walletAccountOf(account) : creditAccountOf(account),
        }),
      loyaltyRedeemedPointsAmount: money(sumOf('points')),
    },
    attributes: {
      codThresholdAmount: ways.find(({ name }) => name === 'cash')?.upTo,
      codCategoryRestrictedItemCount: barredLines(priced),
      codCharge: cashFees[cart.country],
      bnplInstallmentsInfo: {
        tabby: limitsOf('tabbyInstalments'),
        tamara: limitsOf('tamara') && { ...limitsOf('tamara'), installments_count: INSTALMENTS },
      },
    },
    // Only a card that lowers the price is named.
    internalAttributes: { paymentCardBins: priced.cardSaving > 0 ? cart.cardBin : '' },
  };
}
