import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { flagOf } from '@/utils/flagOf';
import type { AppliedOfferCode } from '../models/Cart.broadleaf';
import type { ItemAdjustment } from '../models/CartLine';
import type { OrderSubTotalSummary } from '../models/OrderSubTotalSummary';
import { deductionRow } from '../models/summaryRows';
import type { BroadleafCart } from './BroadleafCart';

const amountOf = ({ amount }: ItemAdjustment): number => Number(amount?.amount ?? 0);
/** Adjustments of an item are for one piece. */
const lineAmountOf = (adjustment: ItemAdjustment): number =>
  amountOf(adjustment) * (adjustment.itemAdjustmentQuantity ?? 1);

/** Rounds to thousandths, because sums of fractions are not exact. */
const sumOf = (amounts: number[]): number =>
  Math.round(amounts.reduce((sum, amount) => sum + amount, 0) * 1000) / 1000;

const listItemAdjustments = ({ cartItems = [] }: BroadleafCart): ItemAdjustment[] =>
  cartItems.flatMap((item) => item.itemAdjustments ?? []);

const listDeliveryAdjustments = ({ fulfillmentGroups = [] }: BroadleafCart): ItemAdjustment[] =>
  fulfillmentGroups.flatMap(({ adjustments }) => adjustments ?? []);

const hasCode = ({ codeUsed }: ItemAdjustment): boolean => Boolean(codeUsed);

function buildSavingRow(title: TextKey, amounts: number[]): OrderSubTotalSummary | null {
  const amount = sumOf(amounts);
  return amount > 0 ? deductionRow(title, amount) : null;
}

/** Savings by automatic offers. Credit for a later order is no saving on this one. */
export function buildItemOfferRow(cart: BroadleafCart): OrderSubTotalSummary | null {
  if (!cart.cartPricing?.adjustmentsTotal?.amount) return null;
  const offers = listItemAdjustments(cart).filter(
    (adjustment) => !hasCode(adjustment) && !flagOf(adjustment.offerRef?.attributes?.item_future_credit),
  );
  return buildSavingRow('checkOut:offerSaving', offers.map(lineAmountOf));
}

export const buildSubtotalCodeRow = (cart: BroadleafCart): OrderSubTotalSummary | null =>
  buildSavingRow('checkOut:DiscountVoucher', [
    ...(cart.adjustments ?? []).filter(hasCode).map(amountOf),
    ...listItemAdjustments(cart).filter(hasCode).map(lineAmountOf),
  ]);

export const buildOrderOfferRow = ({ adjustments = [] }: BroadleafCart): OrderSubTotalSummary | null =>
  buildSavingRow(
    'myAccount:promoDiscount',
    adjustments.filter((adjustment) => !hasCode(adjustment)).map(amountOf),
  );

const noOffer = { id: '', name: '' };

/** Codes in use with their savings. A code that also changed the delivery is listed for that too. */
export function listCodeSavings(cart: BroadleafCart): AppliedOfferCode[] {
  const { adjustments = [], offerCodes = [], dcnVoucherList = [], internalAttributes = {} } = cart;
  const { kioskVoucher } = internalAttributes;
  const currency = ConfigHelper.getLocalisedCurrencyCode();
  const items = listItemAdjustments(cart);
  const codes = new Set([...offerCodes, ...(kioskVoucher ? [String(kioskVoucher)] : [])]);
  // This shop also lists the codes of single items.
  if (ConfigHelper.isConceptVoltari()) {
    for (const { codeUsed } of [...items, ...adjustments]) if (codeUsed) codes.add(codeUsed);
  }
  const isMoney = (code: string) => dcnVoucherList.some(({ voucherCode }) => voucherCode === code);
  return [...codes].flatMap((code) => {
    const isOfCode = ({ codeUsed }: ItemAdjustment) => codeUsed === code;
    const record = (offerRef: { id: string; name: string }, amount: number): AppliedOfferCode => ({
      offerRef,
      amount: { amount, currency },
      codeUsed: code,
    });
    const cartAdjustments = adjustments.filter(isOfCode);
    const itemSaving = sumOf(items.filter(isOfCode).map(lineAmountOf));
    const deliverySaving = sumOf(listDeliveryAdjustments(cart).filter(isOfCode).map(amountOf));
    const records: AppliedOfferCode[] = [];
    if (cartAdjustments.length > 0)
      records.push(record(cartAdjustments[0].offerRef ?? noOffer, sumOf(cartAdjustments.map(amountOf))));
    else if (itemSaving !== 0) records.push(record(noOffer, itemSaving));
    if (deliverySaving !== 0) records.push(record(noOffer, deliverySaving));
    // A code without effect still counts towards the limit of codes, and can be removed.
    return records.length > 0 || isMoney(code) ? records : [record(noOffer, 0)];
  });
}
