import { call, cancelled, put, select } from 'redux-saga/effects';
import { isMissing } from '@/api/isMissing';
import { messageOf } from '@/api/messageForShopper';
import type { RootState } from '@/app/store/createStore';
import { Logger } from '@/utils/Logger';
import { rememberShopperNow } from './shopperNow';

export { messageOf } from '@/api/messageForShopper';

export interface RequestResult {
  status: boolean;
  message: string;
  /** Set on a failure because the requested thing does not exist. */
  isMissing?: boolean;
}
export type RequestCallback = (result: RequestResult & Record<string, unknown>) => void;

interface Action<P> {
  type: string;
  payload?: P;
}

type Steps = Generator<unknown, unknown, unknown>;

/** An action that asks for something. The response or the failure goes to the store, if it has actions for them. */
export interface RequestActions<P, R = unknown> {
  (payload: P): { type: string };
  type: string;
  done?: (response: R) => { type: string };
  failed?: (message: string) => { type: string };
}

interface Request<P, R> {
  /** The response is the same for everybody, so it is kept even if the shopper has changed meanwhile. */
  isPublic?: boolean;
  /** A generator can dispatch further actions before the result. */
  call: (payload: P, state: RootState) => Promise<R> | Generator<unknown, R, never>;
  /** Actions that replace the request's own `done` and `failed`, where they depend on the payload. */
  success?: (response: R, payload: P) => { type: string };
  failure?: (message: string, payload: P) => { type: string };
  /** Runs after a success, before the caller is told: further actions, other requests. */
  after?: (response: R, payload: P) => Steps | undefined;
  /** Data for the caller besides status and message. */
  resultData?: (response: R, payload: P) => Record<string, unknown>;
  /** Runs after a success, once the caller has been told. Its failure doesn't concern the caller. */
  afterCallback?: (response: R, payload: P) => Steps | undefined;
}

/** Hands a result to the callback of an action's payload, if it has one. */
export const callBack = (name: string, payload: unknown, result: RequestResult): void => {
  try {
    (payload as { callback?: RequestCallback } | undefined)?.callback?.({ ...result });
  } catch (error) {
    Logger.error(`${name}: the caller's callback failed`, error);
  }
};

/**
 * The worker of an ordinary request: call, success or failure action, callback. The callback gets exactly one result,
 * also when a newer request replaces this one. Responses for a shopper who has left never reach the store.
 */
export function request<P, R>({ type: name, done, failed }: RequestActions<P, R>, row: Request<P, R>) {
  const { success = done, failure = failed } = row;
  return function* worker(action: Action<P>): Steps {
    const payload = action.payload as P;
    let result: RequestResult = { status: false, message: '' };
    let stepsAfterCallback: Steps | undefined;
    const state = (yield select()) as RootState;
    const hasShopperChanged = rememberShopperNow();
    try {
      const response = (yield call(row.call, payload, state)) as R;
      if (!row.isPublic && hasShopperChanged()) return undefined;
      if (success) yield put(success(response, payload));
      const steps = row.after?.(response, payload);
      if (steps) yield* steps;
      result = { status: true, message: '', ...row.resultData?.(response, payload) };
      stepsAfterCallback = row.afterCallback?.(response, payload);
    } catch (error) {
      const message = messageOf(error);
      Logger.warn(`${name} failed`, message);
      result = { status: false, message, ...(isMissing(error) && { isMissing: true }) };
      if (failure && (row.isPublic || !hasShopperChanged())) yield put(failure(message, payload));
    } finally {
      if (yield cancelled()) result = { status: false, message: '' };
      callBack(name, payload, result);
    }
    try {
      if (stepsAfterCallback) yield* stepsAfterCallback;
    } catch (error) {
      Logger.warn(`${name}: what follows failed`, messageOf(error));
    }
    return undefined;
  };
}
