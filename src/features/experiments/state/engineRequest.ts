import type { UnknownAction } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import { messageOf, type RequestActions, request } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { MonetateResponse } from '../models/MonetateResponse';

/**
 * A request to the personalisation engine. Without an answer its `off` value counts, so the shop works without the
 * engine.
 */
export interface EngineRequest<Payload, Value, Answer = MonetateResponse> {
  /** The action that asks. */
  request: { type: string };
  /** Names the request in the log. */
  name: string;
  send: (payload: Payload, action: UnknownAction) => Promise<Answer>;
  read: (answer: Answer, payload: Payload) => Value;
  off: (payload: Payload) => Value;
  /** Actions for the store. */
  store?: (value: Value, payload: Payload, action: UnknownAction) => UnknownAction[];
  /** Calls back exactly once, even when a newer request replaces this one. */
  callBack?: (value: Value, payload: Payload) => void;
}

type RequestAction<Payload> = UnknownAction & { payload?: Payload };

export interface Row {
  type: string;
  worker: (action: RequestAction<never>) => Generator;
}

/** Wraps the payload, because `request` passes another kind of answer to `callback`. */
interface Wrapped<Payload> {
  payload: Payload;
  action: UnknownAction;
  callback: unknown;
}

/** Hides a row's types, so that rows of all kinds fit one table. */
export function engineRequest<Payload, Value, Answer = MonetateResponse>(
  row: EngineRequest<Payload, Value, Answer>,
): Row {
  const worker = request(row.request as RequestActions<Wrapped<Payload>, { value: Value }>, {
    async call({ payload, action }) {
      try {
        return { value: row.read(await row.send(payload, action), payload) };
      } catch (error) {
        Logger.warn(`${row.name}: no decision`, messageOf(error));
        return { value: row.off(payload) };
      }
    },
    *after({ value }, { payload, action }) {
      for (const result of row.store?.(value, payload, action) ?? []) yield put(result);
    },
    resultData: (outcome) => ({ outcome }),
  });

  return {
    type: row.request.type,
    *worker(action: RequestAction<Payload>) {
      const { payload } = action;
      if (payload === undefined || payload === null) return;
      const callback = ({ outcome }: { outcome?: { value: Value } }) =>
        row.callBack?.(outcome ? outcome.value : row.off(payload), payload);
      yield* worker({ type: action.type, payload: { payload, action, callback } });
    },
  };
}
