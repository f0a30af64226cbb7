import { I18nService } from '@/i18n/I18nService';
import { Address } from '@/models/Address';
import { any, flag, list, model, number, one, text, values } from '@/models/model';
import { Price } from '@/models/Price';
import { isHybris } from '@/root';
import { roundAmount } from '@/utils/money';
import { AppliedGiftCard } from './AppliedGiftCard';
import { AppliedVoucher } from './AppliedVoucher';
import { CartLine } from './CartLine';
import { flattenEntries, isLargeItem } from './entrySections';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { chargeRow } from './summaryRows';

type Json = Record<string, unknown>;

export interface ConceptDeliveryCost {
  deliveryType?: string;
  chargedConcept: string;
  deliveryCost: Json;
}

export interface DeliveryMode {
  code?: string;
  name?: string;
}

/** The back end's last answer about a cart, as far as both roots share it. */
export class CartBase extends model('Cart', {
  code: text(),
  guid: text(),
  entries: list(() => CartLine),
  /** All pieces. */
  totalUnitCount: number(),

  // Amounts
  subTotal: one(() => Price),
  productDiscounts: one(() => Price),
  totalPrice: one(() => Price),
  paymentCost: one(() => Price),
  totalLoyaltyPoints: number().withSetter(),
  loyaltyDiscount: one(() => Price),
  totalWalletRedeemAmount: one(() => Price),
  availableWalletFundAmount: one(() => Price),
  walletMaxRedeemableAmount: one(() => Price),
  /** Cashback that the wallet receives later. */
  totalCashback: number(),
  /** Amounts from which the order counts for the shopper's tier, and from which the basket mentions it. */
  thresholdValueForQualifyingTrxn: number().orNothing(),
  thresholdPercentageForCartUpsell: number().orNothing(),

  /** Added for a charity. */
  donationAmount: one(() => Price),

  // Delivery
  /** A note on the delivery cost, in brackets. */
  shippingCostInfo: text(),
  freeShippingAmount: number(),
  deliveryAddress: one(() => Address),
  deliveryMode: any<DeliveryMode | undefined>(),
  conceptSpecificCalculatedDeliveryCost: values<ConceptDeliveryCost>(),
  /** True for orders from another country. Only Hybris has them. */
  isCrossBorderTransaction: flag(),

  // Reductions and payment
  /** Only Hybris tells. */
  hasPromotionApplied: flag(),
  appliedProductPromotions: values<{ promotion?: { code?: string; title?: string } }>(),
  appliedOrderPromotions: values<Json>(),
  appliedVouchersInfo: list(() => AppliedVoucher),
  maxAllowedVouchers: number(),
  /** The box for codes is shown where the back end doesn't say. */
  isVoucherCardVisible: flag(!isHybris),
  appliedGiftCards: one(() => AppliedGiftCard),
  isAmountAvailableForGiftCardRedemption: flag(!isHybris),
  paymentMode: any<{ code?: string; name?: string } | undefined>(),
  installmentEligibleData: any<Json | undefined>(),
}) {
  /** The worth of the goods. Orders above a certain worth count for the member's tier. */
  get goodsWorth(): number {
    return this.subTotal.value;
  }

  get hasLargeItems(): boolean {
    return flattenEntries(this.entries).some(isLargeItem);
  }
  get hasLargeAndOtherItems(): boolean {
    return this.hasLargeItems && !flattenEntries(this.entries).every(isLargeItem);
  }

  /** Before the discounts on products, which have a row of their own. */
  get subTotalSummary(): OrderSubTotalSummary {
    const { subTotal, productDiscounts, shippingCostInfo } = this;
    return {
      title: I18nService.t('checkOut:subTotal'),
      amount: roundAmount(subTotal.value + productDiscounts.value),
      description: productDiscounts.value === 0 ? '' : shippingCostInfo.replace(/[(){}[\]]/g, ''),
    };
  }
  /** Rows that come with the payment, besides what pays. */
  get donationAndDiscountRows(): OrderSubTotalSummary[] {
    return this.donationAmount.value > 0 ? [chargeRow('checkOut:charityDonation', this.donationAmount)] : [];
  }
}
