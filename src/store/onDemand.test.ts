/*
 * Checks that a watcher from `onDemand` loads its code only when needed and loses no action
 * meanwhile. Each test runs it under `supervise` in a real store, sends actions, and reads the
 * outcome from a log or from callbacks. The pauses matter, since loading ends asynchronously and
 * what is sent before that takes another path than what is sent after.
 */
import { createAction } from '@reduxjs/toolkit';
import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { take, takeEvery } from 'redux-saga/effects';
import { expect, test, vi } from 'vitest';
import { allQuiet } from '@/testing/allQuiet';
import { onDemand } from './onDemand';
import { request } from './request';
import { StoreProviderService } from './StoreProviderService';
import { supervise, type Watcher } from './supervise';

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

function run(load: () => Promise<Watcher>) {
  const sagas = createSagaMiddleware();
  const store = createStore(() => null, applyMiddleware(sagas));
  StoreProviderService.init(() => store as never);
  // The loaded watcher runs in a saga of its own, which gets `dispatch` and `getState` from this
  // context.
  sagas.setContext({ store: { dispatch: store.dispatch, getState: store.getState } });
  sagas.run(() => supervise({ orders: onDemand('Orders/', load) }));
  return store;
}

test('the code is loaded once, at the first action, and actions sent meanwhile are handled once', async () => {
  const log: string[] = [];
  const load = vi.fn(async (): Promise<Watcher> => {
    await settle();
    return function* () {
      yield takeEvery('Orders/FETCH', function* ({ payload }: { type: string; payload: string }): Generator {
        log.push(payload);
        yield take('Other/DONE');
        log.push(`${payload} done`);
      } as never);
    };
  });
  const store = run(load);
  // Without the prefix 'Orders/', this action must not start the load.
  store.dispatch({ type: 'Other/DONE' });
  await allQuiet();
  expect(load).not.toHaveBeenCalled();

  store.dispatch({ type: 'Orders/FETCH', payload: '1' });
  store.dispatch({ type: 'Orders/FETCH', payload: '2' });
  // Sent while the code still loads. The queue keeps actions of every feature in order, so both
  // workers already wait at their `take` when this one is replayed.
  store.dispatch({ type: 'Other/DONE' });
  await settle();
  await settle();
  store.dispatch({ type: 'Orders/FETCH', payload: '3' });
  expect(log).toEqual(['1', '2', '1 done', '2 done', '3']);
  expect(load).toHaveBeenCalledTimes(1);
});

test('if the code fails to load, waiting callers are told, and the next action loads it again', async () => {
  const watcher = function* () {
    yield takeEvery('Orders/FETCH', request(createAction('Orders/FETCH'), { call: async () => 'it' }));
  };
  const load = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(watcher);
  const store = run(load);
  const [firstCallback, secondCallback] = [vi.fn(), vi.fn()];
  store.dispatch({ type: 'Orders/FETCH', payload: { callback: firstCallback } });
  // The load has to fail before the next action is sent, or that action would be queued and fail
  // along with the first.
  await settle();
  store.dispatch({ type: 'Orders/FETCH', payload: { callback: secondCallback } });
  await settle();
  expect(firstCallback.mock.calls).toEqual([[{ status: false, message: '' }]]);
  expect(secondCallback.mock.calls).toEqual([[{ status: true, message: '' }]]);
});
