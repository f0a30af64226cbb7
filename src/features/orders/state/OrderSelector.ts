import { createSelector } from '@reduxjs/toolkit';
import type { Order } from '../models/Order';
import { readReturns } from '../returns/readReturns';
import { listSentPieces, showSentPieces } from '../returns/sentPieces';
import { withdrawnReturns } from '../returns/withdrawnReturns';
import { readOrder } from '../services/readOrder';
import { initialOrderState, type OrdersSlice } from './orderReducer';

interface State {
  order?: unknown;
  acceptedChanges?: unknown;
}

const orderOf = ({ order }: State): OrdersSlice => (order as OrdersSlice | undefined) ?? initialOrderState;

const placedJson = (state: State) => orderOf(state).placed;

const openedJson = (state: State) => orderOf(state).details.order;
/** Read again with each answer about the order, because they only count for some minutes. */
const sentPieces = createSelector([(state: State) => state.acceptedChanges, openedJson], listSentPieces);
const openedId = (state: State): string => orderOf(state).details.orderId;
const orderReturns = createSelector(
  [
    (state: State, orderId: string) => {
      const { returns } = orderOf(state);
      return returns.orderId === orderId ? returns.json : null;
    },
    (state: State) => state.acceptedChanges,
  ],
  (json) => (json ? withdrawnReturns.applyTo(readReturns(json)) : []),
);

export const OrderSelector = {
  /** The order in the back end's form. */
  placedOrderJson: placedJson,
  /** The order that was placed last. */
  placedOrder: createSelector(placedJson, (json): Order | null => (json ? readOrder(json) : null)),
  /** Id of the shown order, also while it is loading. */
  openedOrderId: openedId,
  openedOrderJson: openedJson,
  openedOrderError: (state: State): string => orderOf(state).details.error,
  /** The order that is being looked at. */
  openedOrder: createSelector(
    [
      openedJson,
      (state: State) => sentPieces(state)[openedId(state)],
      (state: State) => orderReturns(state, openedId(state)),
    ],
    (json, pieces, returns): Order | null => (json ? showSentPieces(readOrder(json), pieces, returns) : null),
  ),
  sentPieces,
  orderReturns,
  helpTopics: (state: State) => orderOf(state).needHelpFqs,
};
