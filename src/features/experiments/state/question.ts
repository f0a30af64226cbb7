import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put } from 'redux-saga/effects';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { MonetateResponse } from '../models/MonetateResponse';

/**
 * A question to the personalisation engine. One that gets no answer holds its `off` value: a silent engine takes
 * nothing from the shop.
 */
export interface Question<Payload, Value, Answer = MonetateResponse> {
  /** The action that asks. */
  request: { type: string };
  /** Names the question in the log. */
  name: string;
  ask: (payload: Payload, action: UnknownAction) => Promise<Answer>;
  read: (answer: Answer, payload: Payload) => Value;
  off: (payload: Payload) => Value;
  /** The results that the store is told. */
  store?: (value: Value, payload: Payload) => UnknownAction[];
  /** What was stored before stays when the engine fails. */
  keepsOnFailure?: boolean;
  /** Calls back who asked: once, whatever happened. */
  tell?: (value: Value, payload: Payload) => void;
}

type Asked<Payload> = UnknownAction & { payload?: Payload };

export interface Row {
  type: string;
  worker: (action: Asked<never>) => Generator;
}

/** A caller that fails must not take down the questions of others. */
const guarded = (name: string, run: () => void): void => {
  try {
    run();
  } catch (error) {
    Logger.error(`${name}: the caller's callback failed`, messageOf(error));
  }
};

/** Keeps a row's types to itself, so that rows of all kinds fit one table. */
export const question = <Payload, Value, Answer = MonetateResponse>(
  row: Question<Payload, Value, Answer>,
): Row => ({
  type: row.request.type,
  *worker(action: Asked<Payload>) {
    const { payload } = action;
    if (payload === undefined || payload === null) return;
    let value = row.off(payload);
    let isDecided = false;
    try {
      value = row.read((yield call(row.ask, payload, action)) as Answer, payload);
      isDecided = true;
    } catch (error) {
      Logger.warn(`${row.name}: no decision`, messageOf(error));
    }
    if (isDecided || !row.keepsOnFailure) {
      for (const result of row.store?.(value, payload) ?? []) yield put(result);
    }
    guarded(row.name, () => row.tell?.(value, payload));
  },
});
