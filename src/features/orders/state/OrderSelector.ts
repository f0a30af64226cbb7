import { createSelector } from '@reduxjs/toolkit';
import { readModel } from '@/models/model';
import type { Order } from '../models/Order';
import { readRanges } from '../ratings/readRanges';
import { OrderRefundDestinationDetails } from '../returns/RefundDestination';
import { readReturns } from '../returns/readReturns';
import { readOrder } from '../services/readOrder';
import { initialOrderState, type OrderState } from './orderReducer';

interface State {
  order?: unknown;
}

const orderOf = ({ order }: State): OrderState => (order as OrderState | undefined) ?? initialOrderState;

const placed = (state: State) => orderOf(state).placed;

const details = (state: State) => orderOf(state).details.order;

export const OrderSelector = {
  /** As the back end told it. */
  getPlacedOrder: placed,
  /** The order that was placed last. */
  orderData: createSelector(placed, (json): Order | null => (json ? readOrder(json) : null)),
  /** Of the order that is being looked at, also while it is on its way. */
  detailsOrderId: (state: State): string => orderOf(state).details.orderId,
  orderDetailsErrorMessage: (state: State): string => orderOf(state).details.error,
  /** The order that is being looked at. */
  orderDetailsData: createSelector(details, (json): Order | null => (json ? readOrder(json) : null)),
  /** Where the money of a return can go, once that is known for this order. */
  refundOptions: createSelector(
    (state: State, orderId: string) => {
      const { options } = orderOf(state).returns;
      return options.orderId === orderId ? options.json : null;
    },
    (json) => (json ? readModel(OrderRefundDestinationDetails, json) : null),
  ),
  /** All that has been returned of an order, as the back end tells it. */
  orderReturns: createSelector(
    (state: State, orderId: string) => {
      const { details } = orderOf(state).returns;
      return details.orderId === orderId ? details.json : null;
    },
    (json) => (json ? readReturns(json) : []),
  ),
  cashback: (state: State, orderId: string): unknown => {
    const { cashback } = orderOf(state).returns;
    return cashback.orderId === orderId ? cashback.json?.cashbackInfo : undefined;
  },
  /** What is asked after a score; nothing until the reasons are there. */
  npsRatingCategories: createSelector(
    (state: State) => orderOf(state).ratingCategories,
    (json) => (json ? readRanges(json) : []),
  ),
  getNeedHelpSectionFAQ: (state: State) => orderOf(state).needHelpFqs,
};
