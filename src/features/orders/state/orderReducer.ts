import { createReducer } from '@reduxjs/toolkit';
import type { SentPieces } from '../returns/sentPieces';
import { OrderActions } from './OrderActions';

type Json = Record<string, unknown>;

/** Questions about an order, by its state. */
export type HelpTopics = Record<
  string,
  { id: string; name: string; questions?: { id: string; question: string }[] }[]
>;

/** Costs of orders by their ids. */
export type Costs = Record<string, number | undefined>;

/** Data of an order. It names the order, so that a late answer isn't shown for another one. */
export interface OrderRecord {
  orderId: string;
  json: Json | null;
}

export interface OrdersSlice {
  /** The last placed order, in the back end's form. */
  placed: Json | null;
  /** The order that is being looked at. */
  details: { orderId: string; error: string; order: Json | null };
  returns: {
    /** Returns of the shown order. */
    details: OrderRecord;
    /** Cashback for the shown order. */
    cashback: OrderRecord;
  };
  needHelpFqs: HelpTopics;
  /** Orders don't always explain their own cost. */
  listedCosts: Costs;
  /** By order. */
  sentPieces: Partial<Record<string, SentPieces>>;
}

const NOTHING: OrderRecord = { orderId: '', json: null };

export const initialOrderState: OrdersSlice = {
  placed: null,
  details: { orderId: '', error: '', order: null },
  returns: { details: NOTHING, cashback: NOTHING },
  needHelpFqs: {},
  listedCosts: {},
  sentPieces: {},
};

const RETURNS = {
  details: OrderActions.getOrderReturnDetails,
  cashback: OrderActions.getCashbackData,
};

export const orderReducer = createReducer(initialOrderState, (builder) => {
  builder
    .addCase(OrderActions.orderPlaced, (state, { payload }) => {
      state.placed = payload;
    })
    .addCase(OrderActions.getOrderDetails, (state, { payload: { orderId } }) => {
      // A reloaded order stays on the screen meanwhile. Another order replaces it at once.
      const order = state.details.orderId === orderId ? state.details.order : null;
      state.details = { orderId, error: '', order };
    })
    .addCase(OrderActions.getOrderDetails.done, ({ details }, { payload }) => {
      details.order = payload as Json;
    })
    .addCase(OrderActions.getOrderDetails.failed, ({ details }, { payload }) => {
      details.error = payload;
    })
    .addCase(OrderActions.helpTopicsRead, ({ needHelpFqs }, { payload }) => {
      Object.assign(needHelpFqs, payload);
    })
    .addCase(OrderActions.costsRead, ({ listedCosts }, { payload }) => {
      Object.assign(listedCosts, payload);
    })
    .addCase(OrderActions.piecesSent, ({ sentPieces }, { payload: { orderId, pieces } }) => {
      sentPieces[orderId] = pieces;
    });
  for (const place of ['details', 'cashback'] as const) {
    builder
      .addCase(RETURNS[place], ({ returns }, { payload: { orderId } }) => {
        if (returns[place].orderId !== orderId) returns[place] = { orderId, json: null };
      })
      .addCase(RETURNS[place].done, ({ returns }, { payload }) => {
        const answer = payload as OrderRecord;
        if (returns[place].orderId === answer.orderId) returns[place] = answer;
      });
  }
});
