import { deductionRow } from '@/features/cart/models/summaryRows';
import type { Tender } from '@/features/cart/models/Tender';
import type { TextKey } from '@/i18n/TextKey';
import { readModel } from '@/models/model';
import { sumAmounts } from '@/utils/money';
import { Order } from '../models/Order';
import { readHybrisOrder } from '../services/readHybrisOrder';

type Json = Record<string, unknown>;
type Money = { value?: number } | undefined;

const OWN_MONEY: [kind: Tender['kind'], key: string][] = [
  ['wallet', 'totalWalletRedeemAmount'],
  ['credit', 'storeCreditAmount'],
  ['points', 'loyaltyDiscount'],
];

interface Discounts {
  productDiscounts?: Money;
  appliedVouchersInfo?: { appliedValue?: Money }[];
  appliedOrderPromotions?: { discount?: Money }[];
}

/** Discounts, in the same rows as for the shop's own orders. */
function savingRows({ productDiscounts, appliedVouchersInfo = [], appliedOrderPromotions = [] }: Discounts) {
  const row = (title: TextKey, amounts: Money[]) => {
    const sum = sumAmounts(amounts);
    return sum > 0 ? deductionRow(title, sum) : null;
  };
  return {
    offerSavingSummary: row('checkOut:offerSaving', [productDiscounts]),
    voucherSavingSummary: row(
      'checkOut:DiscountVoucher',
      appliedVouchersInfo.map(({ appliedValue }) => appliedValue),
    ),
    binPromoSummary: row(
      'myAccount:promoDiscount',
      appliedOrderPromotions.map(({ discount }) => discount),
    ),
  };
}

function ownMoneyOf(json: Json): Tender[] {
  const { giftCards = [] } = (json.appliedGiftCards ?? {}) as { giftCards?: { amount?: Money }[] };
  const amounts = [
    ...giftCards.map(({ amount }): [Tender['kind'], Money] => ['giftCard', amount]),
    ...OWN_MONEY.map(([kind, key]): [Tender['kind'], Money] => [kind, json[key] as Money]),
  ];
  return amounts.flatMap(([kind, money]) => (money?.value ? [{ kind, amount: money.value }] : []));
}

/** Reads an order of another back end. Its lines have no ids, so their numbers are used. */
export function readForeignOrder(record: Json): Order {
  const json = record.orderSourceType === 'hybris' ? readHybrisOrder(record) : record;
  const entries = ((json.entries ?? []) as Json[]).map((entry) => ({
    ...entry,
    cartItemID: String(entry.entryNumber),
  }));
  const amount = sumAmounts([json.deliveryCost as Money]);
  return readModel(Order, {
    ...json,
    entries,
    CODCharge: (json.paymentCost as Money)?.value ?? 0,
    fulfillmentGroups:
      amount > 0 ? [{ type: 'SHIP', chargeName: json.deliveryName, totalFulfillmentPrice: { amount } }] : [],
    ...savingRows(json),
    paidWith: ownMoneyOf(json),
  });
}
