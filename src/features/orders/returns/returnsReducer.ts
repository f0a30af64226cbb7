import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { OrderActionTypes as Types } from '../state/OrderActionTypes';

interface Held {
  orderId: string;
  json: Record<string, unknown> | null;
}

export interface ReturnsState {
  /** Destinations for the refund of a return in preparation. */
  options: Held;
  /** Returns of the shown order. */
  details: Held;
  /** Cashback for the shown order. */
  cashback: Held;
}

const NOTHING: Held = { orderId: '', json: null };

export const noReturns: ReturnsState = { options: NOTHING, details: NOTHING, cashback: NOTHING };

interface Outcome extends UnknownAction {
  payload: never;
}

const ours: readonly string[] = [
  ...Object.values(Types.ORDER_REFUND_OPTIONS),
  ...Object.values(Types.ORDER_RETURN_DETAILS),
  ...Object.values(Types.ORDER_CASHBACK),
];

export const isAboutReturns = ({ type }: UnknownAction): boolean => ours.includes(type);

/** Keeps an answer only while its order is the one last asked about. */
const held = (now: Held, answer: Held): Held => (answer.orderId === now.orderId ? answer : now);

export const returnsReducer = createReducer(noReturns, (builder) => {
  builder
    .addCase(Types.ORDER_REFUND_OPTIONS.FETCH, (state, { payload }: Outcome) => {
      state.options = { orderId: (payload as Held).orderId, json: null };
    })
    .addCase(Types.ORDER_REFUND_OPTIONS.SUCCESS, (state, { payload }: Outcome) => {
      state.options = held(state.options, payload);
    })
    .addCase(Types.ORDER_RETURN_DETAILS.FETCH, (state, { payload }: Outcome) => {
      const { orderId } = payload as Held;
      if (state.details.orderId !== orderId) state.details = { orderId, json: null };
    })
    .addCase(Types.ORDER_CASHBACK.FETCH, (state, { payload }: Outcome) => {
      const { orderId } = payload as Held;
      if (state.cashback.orderId !== orderId) state.cashback = { orderId, json: null };
    })
    .addCase(Types.ORDER_CASHBACK.SUCCESS, (state, { payload }: Outcome) => {
      state.cashback = held(state.cashback, payload);
    })
    .addCase(Types.ORDER_RETURN_DETAILS.SUCCESS, (state, { payload }: Outcome) => {
      state.details = held(state.details, payload);
    });
});
