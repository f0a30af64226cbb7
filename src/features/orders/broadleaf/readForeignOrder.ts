import { deductionRow } from '@/features/cart/models/summaryRows';
import type { Tender } from '@/features/cart/models/Tender';
import type { TextKey } from '@/i18n/TextKey';
import { readModel } from '@/models/model';
import { roundAmount, sumAmounts } from '@/utils/money';
import { Order } from '../models/Order';
import { readHybrisOrder } from '../services/readHybrisOrder';

type Json = Record<string, unknown>;
type Money = { value?: number } | undefined;

const OWN_MONEY: [kind: Tender['kind'], key: string][] = [
  ['wallet', 'totalWalletRedeemAmount'],
  ['credit', 'storeCreditAmount'],
  ['points', 'loyaltyDiscount'],
];

/** Delivery cost, which each service names differently. */
const deliveryCostOf = ({ deliveryCharge, deliveryCost }: Json): number =>
  roundAmount(Number(deliveryCharge ?? (deliveryCost as Money)?.value ?? 0));

interface Discounts {
  /** The oldest orders' name for reductions. */
  saving?: number;
  productDiscounts?: Money;
  appliedVouchersInfo?: { appliedValue?: Money }[];
  appliedOrderPromotions?: { discount?: Money }[];
}

/** Discounts, in the same rows as for the shop's own orders. */
function savingRows({
  saving,
  productDiscounts,
  appliedVouchersInfo = [],
  appliedOrderPromotions = [],
}: Discounts) {
  const row = (title: TextKey, amount: number) => (amount > 0 ? deductionRow(title, amount) : null);
  return {
    offerSavingSummary: row('checkOut:offerSaving', saving ?? productDiscounts?.value ?? 0),
    voucherSavingSummary: row(
      'checkOut:DiscountVoucher',
      sumAmounts(appliedVouchersInfo.map(({ appliedValue }) => appliedValue)),
    ),
    binPromoSummary: row(
      'myAccount:promoDiscount',
      sumAmounts(appliedOrderPromotions.map(({ discount }) => discount)),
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
  const amount = deliveryCostOf(json);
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
