import type { Cart } from '../../../cart/Cart';
import type { Language } from '../../../catalogue/types';
import type { Order } from '../../../orders/Order';
import { pricedFor } from '../../../payment/tenders';
import { findAccount } from '../../../people/accounts';
import type { World } from '../../../world';
import { parcelRecord, type StepWords } from '../../parcelRecord';

const WORDS: StepWords = {
  placed: 'Submitted',
  packed: 'Processing',
  shipped: 'Despatched',
  delivered: 'Delivered',
  'ready to collect': 'ReadyForCollection',
  // Whoever took it, it has arrived.
  collected: 'Delivered',
  cancelled: 'Cancelled',
  'not delivered': 'Cancelled',
  'not collected': 'Cancelled',
};

/** What an order has beyond the cart that it was. */
export function orderFacts(world: World, cart: Cart, order: Order, language: Language, url: string) {
  const { number, placedAt, parcels, payments, email } = order;
  const account = findAccount(world, cart.owner);
  const { lines } = pricedFor(world, cart);
  const read = { words: WORDS, language, url, itemOf: (at: number) => ({ cartItemId: lines[at].line.id }) };
  return {
    orderNumber: number,
    orderId: number,
    submitDate: new Date(placedAt).toISOString(),
    customerRef: {
      customerId: account?.id,
      email,
      fullName: account ? `${account.firstName} ${account.lastName}` : cart.recipient?.name,
      isRegistered: account !== undefined,
    },
    isCod: payments.some(({ kind }) => kind === 'cash'),
    isOtpRequiredForOrder: payments.some(({ state }) => state === 'awaits code'),
    isVerifyingPayemnt: payments.some(({ state }) => state === 'on hold'),
    orderFulfilments: parcels.map((parcel) => parcelRecord(order, parcel, read)),
  };
}
