/*
 * Runs the worker of one `engineRequest` row against a hand-made store and checks that the caller
 * hears one result, whether the request is answered, cancelled or overtaken by a change of
 * shopper.
 */
import { runSaga, type Saga, type Task } from 'redux-saga';
import { expect, test, vi } from 'vitest';
import { StoreProviderService } from '@/store/StoreProviderService';
import { engineRequest } from './engineRequest';

const nobody = { token: null, loginResponse: null };
const layla = { token: { username: 'layla' }, loginResponse: { customer_id: 'layla' } };

// `meanwhile` acts between question and answer. In the last two cases the late 'yes' must be
// neither told nor stored.
test.each<[string, (task: Task, state: { user: object }) => void, outcome: string, stored: string[]]>([
  ['answered', () => {}, 'yes', ['yes']],
  ['replaced by a newer one', (task) => task.cancel(), 'off', []],
  ['asked for a shopper who has signed out', (_, state) => Object.assign(state, { user: layla }), 'off', []],
])('a request that is %s calls back once', async (_, meanwhile, outcome, stored) => {
  const state = { user: nobody };
  const dispatched: string[] = [];
  const tell = vi.fn();
  // Replaced by the promise's `resolve` once `send` runs, which lets the test choose when the
  // engine answers.
  let answer = (_value: string) => {};
  const { worker } = engineRequest<string, string, string>({
    request: { type: 'ASK' },
    name: 'Test',
    send: () => new Promise((resolve) => (answer = resolve)),
    read: (value) => value,
    off: () => 'off',
    store: (value) => [{ type: value }],
    callBack: (value) => tell(value),
  });
  const store = {
    dispatch: ({ type }: { type: string }) => dispatched.push(type),
    getState: () => state,
  };
  StoreProviderService.init(() => store as never);
  // The payload can't be left out: without one the worker returns before it asks or calls back.
  const task = runSaga(store, worker as Saga, { type: 'ASK', payload: 'about' });
  meanwhile(task, state);
  answer('yes');
  await task.toPromise();
  expect([tell.mock.calls, dispatched]).toEqual([[[outcome]], stored]);
});
