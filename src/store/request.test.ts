/*
 * Checks what a `request` worker owes to its caller and to the store: one callback per action, and
 * no outcome in the store that belongs to a shopper who has left. Most tests send actions through
 * a store whose reducer records them, with the watchers under `supervise`. The shopper tests run
 * the worker alone instead, so that the state can change in the middle of a call.
 */
import { createAction } from '@reduxjs/toolkit';
import { applyMiddleware, createStore, type UnknownAction } from 'redux';
import createSagaMiddleware, { runSaga } from 'redux-saga';
import { takeEvery, takeLatest } from 'redux-saga/effects';
import { expect, test, vi } from 'vitest';
import { isHybris } from '@/root';
import { request } from './request';
import { StoreProviderService } from './StoreProviderService';
import { supervise } from './supervise';

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

function run(watchers: Parameters<typeof supervise>[0]) {
  const sagas = createSagaMiddleware();
  const actions: UnknownAction[] = [];
  const record = (_: unknown, action: UnknownAction) => {
    actions.push(action);
    return null;
  };
  const store = createStore(record, applyMiddleware(sagas));
  StoreProviderService.init(() => store as never);
  sagas.run(() => supervise(watchers));
  // Redux sends an action of its own when the store is created; `slice(1)` drops it.
  return { store, types: () => actions.map(({ type }) => type).slice(1) };
}

const ask = Object.assign(createAction<{ value: string }>('FETCH'), {
  done: () => ({ type: 'SUCCESS' }),
  failed: () => ({ type: 'FAILURE' }),
});

const answers = (call: (payload: { value: string }) => Promise<string>) =>
  request(ask, { call, resultData: (value) => ({ value }) });

test.each([
  ['success', async () => 'it', { status: true, message: '', value: 'it' }, 'SUCCESS'],
  ['failure', async () => Promise.reject(new Error('no')), { status: false, message: 'no' }, 'FAILURE'],
  [
    'a call that throws at once',
    () => {
      // Thrown before there is a promise. The `call` effect still raises it at the worker's
      // `yield`, so it ends in the same `catch` as a rejection.
      throw new Error('never sent');
    },
    { status: false, message: 'Error: never sent' },
    'FAILURE',
  ],
])('one request, one callback: %s', async (_, call, result, type) => {
  const { store, types } = run({
    *watch() {
      yield takeEvery('FETCH', answers(call));
    },
  });
  const callback = vi.fn();
  store.dispatch({ type: 'FETCH', payload: { callback } });
  await settle();
  expect(callback.mock.calls).toEqual([[result]]);
  expect(types()).toEqual(['FETCH', type]);
});

test('a newer request replaces a running one, and both callers are called back once', async () => {
  // The old call takes 3 ms and the new one 1 ms, so without the cancellation the old answer would
  // arrive last and win.
  const call = ({ value }: { value: string }) =>
    new Promise<string>((resolve) => setTimeout(resolve, value === 'old' ? 3 : 1, value));
  const { store, types } = run({
    *watch() {
      yield takeLatest('FETCH', answers(call));
    },
  });
  const [old, recent] = [vi.fn(), vi.fn()];
  store.dispatch({ type: 'FETCH', payload: { value: 'old', callback: old } });
  store.dispatch({ type: 'FETCH', payload: { value: 'new', callback: recent } });
  await settle();
  await settle();
  // Cancelling skips the worker's `catch` and runs only its `finally`. The caller therefore gets a
  // failure without a message, and no FAILURE action is sent.
  expect(old.mock.calls).toEqual([[{ status: false, message: '' }]]);
  expect(recent.mock.calls).toEqual([[{ status: true, message: '', value: 'new' }]]);
  expect(types()).toEqual(['FETCH', 'FETCH', 'SUCCESS']);
});

/**
 * `shopperOf` reads the name from a different place for each back end, so the state must have the
 * matching shape.
 */
const signedIn = (name: string) => ({
  user: isHybris
    ? { token: { user_type: 'registered', username: name } }
    : { loginResponse: { customer_id: name } },
});

// Each row gives the state before and after the call, whether the request is public, and the
// actions expected from one success followed by one failure.
test.each([
  ['a shopper who has signed out', signedIn('layla'), { user: {} }, false, []],
  ['another shopper', signedIn('layla'), signedIn('omar'), false, []],
  ['a guest who has signed in', {}, signedIn('layla'), false, []],
  ['a shopper who is still signed in', signedIn('layla'), signedIn('layla'), false, ['SUCCESS', 'FAILURE']],
  ['a public request after a sign-out', signedIn('layla'), {}, true, ['SUCCESS', 'FAILURE']],
])('which answers for %s reach the store', async (_, before, after, isPublic, expectedTypes) => {
  let state: object = before;
  const worker = (answer: () => Promise<string>) =>
    request(ask, {
      isPublic,
      call: async () => {
        // By now the worker has remembered the shopper, so this change falls between the request
        // and its answer.
        state = after;
        return answer();
      },
    });
  const types: string[] = [];
  const callback = vi.fn();
  const channel = { dispatch: ({ type }: { type: string }) => types.push(type), getState: () => state };
  StoreProviderService.init(() => channel as never);
  for (const answer of [async () => 'it', async () => Promise.reject(new Error('no'))]) {
    // The previous round left the state at `after`.
    state = before;
    await runSaga(channel, worker(answer), { type: 'FETCH', payload: { callback } as never }).toPromise();
  }
  expect(types).toEqual(expectedTypes);
  // The caller is told even when the store is not: the early return for a changed shopper still
  // passes through `finally`.
  expect(callback).toHaveBeenCalledTimes(2);
});

test('a watcher or callback that throws does not stop the others, and runs again itself', async () => {
  const onRun = vi.fn();
  const { store } = run({
    *breaks() {
      yield takeEvery('GO', () => {
        onRun('broken');
        throw new Error('worker');
      });
    },
    *works() {
      yield takeEvery('GO', request(createAction('GO'), { call: async () => onRun('fine') }));
    },
  });
  const callback = () => {
    throw new Error('screen is gone');
  };
  store.dispatch({ type: 'GO', payload: { callback } });
  await settle();
  store.dispatch({ type: 'GO', payload: { callback } });
  await settle();
  // The broken watcher restarts at once, because `keepRunning` pauses only from the fourth quick
  // failure in a row. The throwing callback is caught in `callBack` and never reaches its watcher.
  expect(onRun.mock.calls.flat()).toEqual(['broken', 'fine', 'broken', 'fine']);
});
