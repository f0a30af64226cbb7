import { createReducer } from '@reduxjs/toolkit';
import { OrderActions } from './OrderActions';

type Json = Record<string, unknown>;

/** Questions about an order, by its state. */
export type HelpTopics = Record<
  string,
  { id: string; name: string; questions?: { id: string; question: string }[] }[]
>;

/** Costs of orders by their ids. */
export type Costs = Record<string, number | undefined>;

/** Returns of an order. They name the order, so that a late answer isn't shown for another one. */
export interface ReturnsRecord {
  orderId: string;
  json: Json | null;
}

export interface OrdersSlice {
  /** The last placed order, in the back end's form. */
  placed: Json | null;
  /** The order that is being looked at. */
  details: { orderId: string; error: string; order: Json | null };
  /** Returns of the shown order. */
  returns: ReturnsRecord;
  needHelpFqs: HelpTopics;
  /** Orders don't always explain their own cost. */
  listedCosts: Costs;
}

export const initialOrderState: OrdersSlice = {
  placed: null,
  details: { orderId: '', error: '', order: null },
  returns: { orderId: '', json: null },
  needHelpFqs: {},
  listedCosts: {},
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
    .addCase(OrderActions.getOrderDetails.done, ({ details, listedCosts }, { payload }) => {
      details.order = { ...(payload as Json), listedCost: listedCosts[details.orderId] };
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
    .addCase(OrderActions.getOrderReturnDetails, (state, { payload: { orderId } }) => {
      if (state.returns.orderId !== orderId) state.returns = { orderId, json: null };
    })
    .addCase(OrderActions.getOrderReturnDetails.done, (state, { payload }) => {
      const returns = payload as ReturnsRecord;
      if (state.returns.orderId === returns.orderId) state.returns = returns;
    });
});
