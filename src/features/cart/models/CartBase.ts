import { Address } from '@/models/Address';
import { any, flag, list, model, number, one, text, values } from '@/models/model';
import { Price } from '@/models/Price';
import { isHybris } from '@/root';
import { StringUtils } from '@/utils/StringUtils';
import { AppliedVoucher } from './AppliedVoucher';
import { Entries } from './Entries';
import type { EntriesSectionList } from './EntriesSectionList';
import { isLargeItem, sectionsByConcept } from './entrySections';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { getSubTotalSummaryByKey } from './summaryRows';

type Json = Record<string, unknown>;

export interface ConceptDeliveryCost {
  deliveryType?: string;
  chargedConcept: string;
  deliveryCost: Json;
}

/** What both roots' carts have in common: a snapshot of what the back end last answered. */
export class CartBase extends model('Cart', {
  code: text(),
  guid: text(),
  entries: list(() => Entries).withSetter(),
  /** All pieces. */
  totalUnitCount: number().withSetter(),

  // What it comes to
  subTotal: one(() => Price).withSetter(),
  productDiscounts: one(() => Price),
  totalPrice: one(() => Price).withSetter(),
  totalPriceWithTax: one(() => Price),
  paymentCost: one(() => Price),
  totalLoyaltyPoints: number().withSetter(),
  loyaltyDiscount: one(() => Price),
  loyaltyInfo: any<Json | undefined>(),
  totalWalletRedeemAmount: one(() => Price),
  availableWalletFundAmount: one(() => Price),
  walletMaxRedeemableAmount: one(() => Price),
  /** What of it comes back into the wallet later. */
  totalCashback: number().withSetter(),
  /** From which worth on it counts for the shopper's tier, and from which part of that a word is due. */
  thresholdValueForQualifyingTrxn: number().orNothing().withSetter(),
  thresholdPercentageForCartUpsell: number().orNothing().withSetter(),

  // How it travels
  freeShippingAmount: number(),
  shippingCostInfo: text().withSetter(),
  deliveryAddress: one(() => Address).withSetter(),
  deliveryMode: any<{ code?: string; name?: string } | undefined>(),
  deliveryEstimate: text(),
  conceptSpecificCalculatedDeliveryCost: values<ConceptDeliveryCost>().withSetter(),
  /** Sent from another country; only one back end has such orders. */
  isCrossBorderTransaction: flag(),

  // What takes something off, and how it is paid
  /** Told by one back end alone. */
  hasPromotionApplied: flag(),
  appliedProductPromotions: values<Json>(),
  appliedOrderPromotions: values<Json>(),
  appliedVouchersInfo: list(() => AppliedVoucher),
  maxAllowedVouchers: number(),
  /** Where the back end does not say, the box for codes is shown. */
  isVoucherCardVisible: flag(!isHybris),
  appliedGiftCards: any<{ giftCards?: Json[] } | undefined>(),
  isAmountAvailableForGiftCardRedemption: flag(!isHybris),
  paymentMode: any<{ code?: string; name?: string } | undefined>(),
  installmentEligibleData: any<Json | undefined>(),
}) {
  /** What the goods come to; orders of a certain worth count for the member's tier. */
  get goodsWorth(): number {
    return this.subTotal.value;
  }
  /** The lines as delivery and reports read them. */
  get cartEntries(): Entries[] {
    return this.entries;
  }

  // The lines by concept

  get entriesByConcept(): EntriesSectionList[] {
    return sectionsByConcept(this.entries);
  }

  get isHaveGdmsProduct(): boolean {
    return this.entries.some(isLargeItem);
  }
  get isCartHaveNonGdmsProductWithGdms(): boolean {
    return this.isHaveGdmsProduct && !this.entries.every(isLargeItem);
  }

  /** The subtotal before product discounts; null without any. */
  get newSubTotal(): OrderSubTotalSummary | null {
    const { subTotal, productDiscounts, shippingCostInfo } = this;
    if (productDiscounts.value === 0) return null;
    const amount = StringUtils.numberWithCommas(subTotal.value + productDiscounts.value, 2);
    return getSubTotalSummaryByKey(
      `${subTotal.currencyIso} ${StringUtils.priceValidator(amount)}`,
      'checkOut:subTotal',
      StringUtils.removeBraces(shippingCostInfo),
    );
  }
}
