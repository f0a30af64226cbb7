import { I18nService } from '@/i18n/I18nService';
import { any, model, number, one, readModel, text, values } from '@/models/model';
import { Price } from '@/models/Price';
import { InventoryType } from '@/utils/constants/catalogue';
import { roundAmount } from '@/utils/money';
import type { CartAlert, FulfillmentGroup } from '../broadleaf/BroadleafCart';
import { getNonVirtualFulfillmentGroup } from '../broadleaf/fulfillmentGroups';
import { AppliedVoucher } from './AppliedVoucher';
import { CartBase, type DeliveryMode } from './CartBase';
import type { CartLine } from './CartLine';
import { isVirtual } from './entrySections';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { chargeRow } from './summaryRows';
import { sumByKindAndId } from './Tender';
import { getTendersAndCodes } from './tenders.broadleaf';

type Json = Record<string, unknown>;

export class CartPricing extends model('CartPricing', {
  fulfillmentTotal: one(() => Price),
  adjustmentsTotal: one(() => Price),
  total: one(() => Price),
}) {}

/** A code that the shopper used, with its saving. */
export interface AppliedOfferCode {
  offerRef: { id: string; name: string };
  amount: { amount: number; currency: string };
  codeUsed: string;
}

const sumSavings = ({ adjustments = [] }: FulfillmentGroup): number =>
  adjustments.reduce((sum, { amount }) => sum + (amount?.amount ?? 0), 0);

/** The shopper's basket, made of the Broadleaf cart by `convertBLCartToCart`. */
export class Cart extends CartBase.with('Cart', {
  cartId: text(),
  cartAlerts: values<CartAlert>(),
  smartPayCharge: one(() => Price),
  CODCharge: number(),
  cartPricing: one(() => CartPricing),
  totalPriceInUSD: one(() => Price),
  fulfillmentGroups: values<FulfillmentGroup>(),
  appliedVoucherCodes: values<AppliedOfferCode>(),
  dcnVoucherList: values<Json>(),
  /** Notes of the providers of instalments. */
  instalmentInfo: any<Json | undefined>(),
  giftCardList: values<Json>(),
  storeCreditAmount: one(() => Price),
  creditAccountNumber: any<string | null>(() => null),
  loyaltyRedeemedPointsAmount: one(() => Price),
  offerSavingSummary: any<OrderSubTotalSummary | null>(() => null),
  voucherSavingSummary: any<OrderSubTotalSummary | null>(() => null),
  binPromoSummary: any<OrderSubTotalSummary | null>(() => null),
}) {
  // Broadleaf has one id where Hybris has two.
  get code(): string {
    return this.cartId;
  }
  get guid(): string {
    return this.cartId;
  }

  // Fields that Hybris carts have themselves

  get deliveryCost(): Price {
    return this.cartPricing.fulfillmentTotal;
  }
  get deliveryMode(): DeliveryMode | undefined {
    return getNonVirtualFulfillmentGroup(this)?.fulfillmentOption;
  }
  get paymentCost(): Price {
    return new Price({ currencyIso: this.totalPrice.currencyIso, formattedValue: '', value: this.CODCharge });
  }
  /** Codes with their savings. Numbers that are worth money are left out. */
  get appliedVouchersInfo(): AppliedVoucher[] {
    const { currencyIso } = this.totalPrice;
    return sumByKindAndId(getTendersAndCodes(this)).flatMap(({ kind, id, name, amount: value }) => {
      if (kind !== 'voucher' && kind !== 'creditVoucher') return [];
      const voucherCode = kind === 'voucher' ? id : 'credit';
      return readModel(AppliedVoucher, { voucherCode, name, appliedValue: { currencyIso, value } });
    });
  }

  /** The worth before reductions of the whole order. */
  override get goodsWorth(): number {
    return roundAmount(this.subTotal.value - this.cartPricing.adjustmentsTotal.value);
  }

  preOrderAndNormalEntries(): [preOrder: CartLine[], normal: CartLine[]] {
    return [
      this.entries.filter(({ isPreOrder }) => isPreOrder),
      this.entries.filter(({ isPreOrder }) => !isPreOrder),
    ];
  }

  // The summary, row by row

  private get deliveryGroups(): FulfillmentGroup[] {
    return this.fulfillmentGroups.filter(({ type }) => type !== InventoryType.VIRTUAL);
  }

  /** The service may set a price only once the shopper has chosen a way of delivery. Until then, 0 isn't free. */
  private get pricedGroups(): FulfillmentGroup[] {
    return this.deliveryGroups.filter(
      ({ fulfillmentOption, totalFulfillmentPrice: price }) =>
        price && (price.amount > 0 || fulfillmentOption),
    );
  }
  private get isDeliveryPriceUnknown(): boolean {
    const isKnown = this.pricedGroups.length > 0 || this.deliveryGroups.some(({ type }) => type === 'PICKUP');
    return !isKnown && !this.entries.every(isVirtual);
  }

  /** One row for each way in which goods reach the shopper. */
  private get deliveryRows(): OrderSubTotalSummary[] {
    const titles: Partial<Record<string, string>> = {
      SHIP: I18nService.t('checkOut:standardDelivery'),
      PICKUP: I18nService.t('checkOut:clickAndCollect'),
      CONCEPT_DELIVERY: I18nService.t(
        this.deliveryGroups.some(({ gdmsDeliveryPriority }) => gdmsDeliveryPriority === 'E')
          ? 'checkOut:expressFurnitureDelivery'
          : 'checkOut:Concept_Delivery_Standard_1',
      ),
    };
    const charges = new Map<string, number>();
    const sumOfPrices = this.pricedGroups.reduce(
      (sum, { totalFulfillmentPrice: price }) => sum + (price?.amount ?? 0),
      0,
    );
    // Services differ in whether a group's price already includes its savings; the cart's total for delivery does.
    const areSavingsMissing = roundAmount(sumOfPrices) > this.deliveryCost.value;
    for (const group of this.pricedGroups) {
      const { type, chargeName, totalFulfillmentPrice: price } = group;
      // Goods of vendors have the same titles as those of the shop, and one charge.
      const title = chargeName || titles[type.includes('DROPSHIP-') ? 'SHIP' : type];
      if (!title || price?.amount === undefined) continue;
      const charge = Math.max(0, price.amount - (areSavingsMissing ? sumSavings(group) : 0));
      charges.set(title, roundAmount((charges.get(title) ?? 0) + charge));
    }
    return [...charges].map(([title, amount]) => ({ title, amount, isDelivery: true }));
  }

  /** Goods, fees, savings and deliveries. */
  private get allRows(): OrderSubTotalSummary[] {
    const { CODCharge, smartPayCharge, offerSavingSummary, voucherSavingSummary, binPromoSummary } = this;
    const rows = [
      this.subTotalSummary,
      CODCharge === 0 ? null : chargeRow('checkOut:codCharges', this.paymentCost),
      smartPayCharge.value > 0 ? chargeRow('common:smartPayTitle', smartPayCharge) : null,
      offerSavingSummary,
      voucherSavingSummary,
      binPromoSummary,
    ];
    return [...rows.filter((row) => row !== null), ...this.deliveryRows];
  }

  get basketRows(): OrderSubTotalSummary[] {
    const rows = this.allRows;
    if (this.isDeliveryPriceUnknown) rows[0].description = I18nService.t('checkOut:shippingChargesApply');
    return rows;
  }
  /** The cart's costs. Wallet, points and gift cards pay them, so they take nothing off. */
  get costRows(): OrderSubTotalSummary[] {
    return [...this.allRows, ...this.donationAndDiscountRows];
  }
}
