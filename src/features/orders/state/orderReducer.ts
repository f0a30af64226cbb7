import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { isAboutReturns, noReturns, type ReturnsState, returnsReducer } from '../returns/returnsReducer';
import { OrderActionTypes as Types } from './OrderActionTypes';

type Json = Record<string, unknown>;

/** Questions about an order, by its state. */
export type HelpTopics = Record<
  string,
  { id: string; name: string; questions: { id: string; question: string }[] }[]
>;

export interface OrderState {
  /** The last placed order, in the back end's form. */
  placed: Json | null;
  /** The order that is being looked at. */
  details: { orderId: string; error: string; order: Json | null };
  returns: ReturnsState;
  /** Reasons for a score, as the back end tells them. */
  ratingCategories: Json | null;
  needHelpFqs: HelpTopics;
}

export const initialOrderState: OrderState = {
  placed: null,
  details: { orderId: '', error: '', order: null },
  returns: noReturns,
  ratingCategories: null,
  needHelpFqs: {},
};

interface Outcome extends UnknownAction {
  payload: never;
}

export const orderReducer = createReducer(initialOrderState, (builder) => {
  builder
    .addCase(Types.PLACE_ORDER.SUCCESS, (state, { payload }: Outcome) => {
      state.placed = payload;
    })
    .addCase(Types.ORDER_DETAILS.FETCH, (state, { payload }: Outcome) => {
      const { orderId } = payload as { orderId: string };
      // A reloaded order stays on the screen meanwhile. Another order replaces it at once.
      const order = state.details.orderId === orderId ? state.details.order : null;
      state.details = { orderId, error: '', order };
    })
    .addCase(Types.ORDER_DETAILS.SUCCESS, ({ details }, { payload }: Outcome) => {
      details.order = payload;
    })
    .addCase(Types.ORDER_DETAILS.FAILURE, ({ details }, { payload }: Outcome) => {
      details.error = payload;
    })
    .addCase(Types.RATING_CATEGORIES.SUCCESS, (state, { payload }: Outcome) => {
      state.ratingCategories = payload;
    })
    .addCase(Types.NEED_HELP_FAQ.SUCCESS, (state, { payload }: Outcome) => {
      Object.assign(state.needHelpFqs, payload);
    })
    .addMatcher(isAboutReturns, (state, action) => {
      state.returns = returnsReducer(state.returns, action);
    });
});
