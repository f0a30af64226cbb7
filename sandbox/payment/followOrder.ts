/*
 * Ties payments to the steps of an order: money is taken on placing, packing is refused while a
 * payment is unconfirmed, and refunds follow parcels that are gone or returns that are refunded.
 */
import type { Follower } from '../orders/Follower';
import { isArrived, isGone } from '../orders/worth';
import { Refusal } from '../Refusal';
import { sendGiftCards } from './giftCards';
import { giveBack, takePayments } from './payments';

/** Takes money when an order is placed, and refunds cancelled and returned goods. */
export const paymentFollower: Follower = {
  check: {
    packed(_world, { payments }) {
      if (payments.some(({ state }) => state === 'awaits code' || state === 'on hold'))
        throw new Refusal('not confirmed');
    },
  },
  placed: takePayments,
  moved(world, order, parcel, name) {
    if (parcel.by === 'virtual' && name === 'delivered') sendGiftCards(world, order, parcel);
    if (isGone(parcel)) giveBack(world, order);
    // A due payment counts as paid only once no parcel is still under way; with one of two
    // arrived, it stays due.
    const isSettled = order.parcels.every((one) => isArrived(one) || isGone(one));
    for (const payment of order.payments) if (isSettled && payment.state === 'due') payment.state = 'paid';
  },
  returned(world, order, { refundTo }, name) {
    if (name === 'refunded') giveBack(world, order, refundTo);
  },
};
