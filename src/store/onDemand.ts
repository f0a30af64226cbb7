import { type Buffer, buffers, runSaga, stdChannel, type Task } from 'redux-saga';
import { actionChannel, call, flush, getContext, take } from 'redux-saga/effects';
import { callBack } from './request';
import { keepRunning, type Watcher } from './supervise';

interface Action {
  type: string;
  payload?: unknown;
}

/**
 * A watcher whose code loads with the first action of its feature, since most visits use few features. That action,
 * and all others until the code arrives, wait in order.
 */
export const onDemand = (prefix: string, load: () => Promise<Watcher>): Watcher =>
  function* (): Generator<unknown, void, never> {
    const isOwn = ({ type }: Action) => type.startsWith(prefix);
    const firstAction: Action = yield take(isOwn as never);
    const queue: never = yield actionChannel('*', buffers.expanding() as Buffer<Action>);

    let watcher: Watcher;
    try {
      watcher = yield call(load);
    } catch (error) {
      const queuedActions: Action[] = yield flush(queue);
      for (const { payload } of [firstAction, ...queuedActions.filter(isOwn)]) {
        callBack(prefix, payload, { status: false, message: '' });
      }
      throw error;
    }

    const store: { dispatch: (action: Action) => unknown; getState: () => unknown } =
      yield getContext('store');
    const channel = stdChannel<Action>();
    const task: Task = runSaga({ ...store, channel, context: { store } }, keepRunning, prefix, watcher);
    try {
      channel.put(firstAction);
      while (true) channel.put(yield take(queue));
    } finally {
      task.cancel();
    }
  };
