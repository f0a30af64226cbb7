import { createSelector } from '@reduxjs/toolkit';
import type { Order } from '../models/Order';
import { readRanges } from '../ratings/readRanges';
import { readOrder } from '../services/readOrder';
import { initialOrderState, type OrderState } from './orderReducer';

interface State {
  order?: unknown;
}

const orderOf = ({ order }: State): OrderState => (order as OrderState | undefined) ?? initialOrderState;

const placed = (state: State) => orderOf(state).placed;

const details = (state: State) => orderOf(state).details.order;

export const OrderSelector = {
  getPlaceOrderLoading: (state: State): boolean => orderOf(state).isPlacing,
  /** As the back end told it. */
  getPlacedOrder: placed,
  /** The order that was placed last. */
  orderData: createSelector(placed, (json): Order | null => (json ? readOrder(json) : null)),
  orderDetailsLoading: (state: State): boolean => orderOf(state).details.isLoading,
  orderDetailsErrorMessage: (state: State): string => orderOf(state).details.error,
  /** The order that is being looked at. */
  orderDetailsData: createSelector(details, (json): Order | null => (json ? readOrder(json) : null)),
  /** What is asked after a score; nothing until the reasons are there. */
  npsRatingCategories: createSelector(
    (state: State) => orderOf(state).ratingCategories,
    (json) => (json ? readRanges(json) : []),
  ),
  /** Articles that the last refused order named as gone. */
  getOutOfStockProducts: (state: State): readonly string[] => orderOf(state).refusal?.outOfStock ?? [],
};
