import { I18nService } from '@/i18n/I18nService';
import { any, model, number, one, readModel, text, values } from '@/models/model';
import { Price } from '@/models/Price';
import { InventoryType } from '@/utils/constants/catalogue';
import { roundAmount } from '@/utils/money';
import type { CartAlert, FulfillmentGroup } from '../broadleaf/BroadleafCart';
import { AppliedVoucher } from './AppliedVoucher';
import { CartBase } from './CartBase';
import type { CartLine } from './CartLine';
import { isVirtual } from './entrySections';
import { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { chargeRow, isPresent, isZeroRow, sumRowsByTitle } from './summaryRows';
import { mergeSameTenders } from './Tender';
import { tendersOf } from './tenders.broadleaf';

type Json = Record<string, unknown>;

export class CartPricing extends model(
  'CartPricing',
  {
    currency: text(),
    fulfillmentTotal: one(() => Price),
    adjustmentsTotal: one(() => Price).withSetter(),
    subtotal: one(() => Price),
    total: one(() => Price),
  },
  ['currency'],
) {}

/** A code that the shopper used, with its saving. */
export interface AppliedOfferCode {
  offerRef: { id: string; name: string };
  amount: { amount: number; currency: string };
  codeUsed: string;
}

/** The shopper's basket, made of the Broadleaf cart by `convertBLCartToCart`. */
export class Cart extends CartBase.with('Cart', {
  cartId: text().withSetter(),
  cartAlerts: values<CartAlert>().withSetter(),
  smartPayCharge: one(() => Price).withSetter(),
  CODCharge: number().withSetter(),
  cartPricing: one(() => CartPricing).withSetter(),
  totalPriceInUSD: one(() => Price).withSetter(),
  fulfillmentGroups: values<FulfillmentGroup>().withSetter(),
  appliedVoucherCodes: values<AppliedOfferCode>().withSetter(),
  dcnVoucherList: values<Json>().withSetter(),
  /** Notes of the providers of instalments. */
  instalmentInfo: any<Json | undefined>().withSetter(),
  giftCardList: values<Json>().withSetter(),
  storeCreditAmount: one(() => Price).withSetter(),
  creditAccountNumber: any<string | null>(() => null).withSetter(),
  loyaltyRedeemedPointsAmount: one(() => Price).withSetter(),
  offerSavingSummary: any<OrderSubTotalSummary | null>(() => null).withSetter(),
  voucherSavingSummary: any<OrderSubTotalSummary | null>(() => null).withSetter(),
  binPromoSummary: any<OrderSubTotalSummary | null>(() => null).withSetter(),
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
  get deliveryMode(): { code?: string; name?: string } | undefined {
    const group = this.fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL);
    return group?.fulfillmentOption;
  }
  get paymentCost(): Price {
    return new Price(this.totalPrice.currencyIso, '', '', this.CODCharge);
  }
  /** Codes with their savings. Numbers that are worth money are left out. */
  get appliedVouchersInfo(): AppliedVoucher[] {
    const { currencyIso } = this.totalPrice;
    return mergeSameTenders(tendersOf(this)).flatMap(({ kind, id, name, amount: value }) => {
      if (kind !== 'voucher' && kind !== 'creditVoucher') return [];
      const voucherCode = kind === 'voucher' ? id : 'credit';
      return readModel(AppliedVoucher, { voucherCode, name, appliedValue: { currencyIso, value } });
    });
  }

  /** True while the delivery has no price: the service may set one only once the shopper has chosen a way. */
  private get isDeliveryPriceUnknown(): boolean {
    const groups = this.fulfillmentGroups.filter(({ type }) => type !== InventoryType.VIRTUAL);
    const isKnown = groups.some(
      ({ type, totalFulfillmentPrice }) => totalFulfillmentPrice || type === 'PICKUP',
    );
    return !isKnown && !this.entries.every(isVirtual);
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

  get codCharges(): OrderSubTotalSummary | null {
    return this.CODCharge === 0 ? null : chargeRow('checkOut:codCharges', this.paymentCost);
  }
  /** The fee for paying with some cards. */
  get cardFee(): OrderSubTotalSummary | null {
    return this.smartPayCharge.value > 0 ? chargeRow('common:smartPayTitle', this.smartPayCharge) : null;
  }

  private get savingRows(): OrderSubTotalSummary[] {
    const { offerSavingSummary, voucherSavingSummary, binPromoSummary } = this;
    const offers = offerSavingSummary && !isZeroRow(offerSavingSummary) ? offerSavingSummary : null;
    return [offers, voucherSavingSummary, binPromoSummary].filter(isPresent);
  }
  private get chargeRows(): OrderSubTotalSummary[] {
    return [this.subTotalSummary, this.codCharges, this.cardFee].filter(isPresent);
  }

  private withDelivery(rows: OrderSubTotalSummary[]): OrderSubTotalSummary[] {
    const groups = this.fulfillmentGroups.filter(({ type }) => type !== InventoryType.VIRTUAL);
    return this.addDeliverySummaryItems(groups, rows);
  }
  get orderSubTotalSummaryBasket(): OrderSubTotalSummary[] {
    const rows = this.withDelivery([...this.chargeRows, ...this.savingRows]);
    if (this.isDeliveryPriceUnknown) rows[0].description = I18nService.t('checkOut:shippingChargesApply');
    return rows;
  }
  /** The cart's costs. Wallet, points and gift cards pay them, so they take nothing off. */
  get costRows(): OrderSubTotalSummary[] {
    return [...this.withDelivery([...this.chargeRows, ...this.savingRows]), ...this.rowsOfPayment];
  }

  /** The rows with one more for each group that is brought to the shopper's home. */
  addDeliverySummaryItems(
    groups: readonly FulfillmentGroup[] | undefined,
    rows: OrderSubTotalSummary[],
  ): OrderSubTotalSummary[] {
    const titles: Partial<Record<string, string>> = {
      SHIP: I18nService.t('checkOut:standardDelivery'),
      CONCEPT_DELIVERY: I18nService.t('checkOut:Concept_Delivery_Standard_1'),
    };
    const deliveryRows = (groups ?? []).flatMap(({ type, chargeName, totalFulfillmentPrice }) => {
      // Goods of vendors have the same titles as those of the shop.
      const title = chargeName || titles[type.includes('DROPSHIP-') ? 'SHIP' : type];
      return title && totalFulfillmentPrice
        ? [
            Object.assign(new OrderSubTotalSummary(title, String(totalFulfillmentPrice.amount)), {
              isDelivery: true,
            }),
          ]
        : [];
    });
    // Shoppers see one charge for the deliveries of all vendors.
    return [...rows, ...sumRowsByTitle(deliveryRows)];
  }
}
