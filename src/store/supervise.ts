import { call, delay, fork } from 'redux-saga/effects';
import { Logger } from '@/utils/Logger';

export type Watcher = () => Generator;

const PAUSE_MS = 1000;

/** Keeps one watcher alive: a failure that escapes it is logged and the watcher starts again. */
export function* keepRunning(name: string, watcher: Watcher): Generator {
  for (let failures = 0; ; failures += 1) {
    const startedAt = Date.now();
    try {
      yield call(watcher);
      return;
    } catch (error) {
      Logger.error(`${name} failed and starts again`, error);
    }
    if (Date.now() - startedAt > PAUSE_MS) failures = 0;
    // A pause keeps a worker that fails at once from blocking the app.
    if (failures > 2) yield delay(PAUSE_MS);
  }
}

/** Starts all watchers at once; a failing one never stops the others. */
export function* supervise(watchers: Record<string, Watcher>): Generator {
  for (const [name, watcher] of Object.entries(watchers)) yield fork(keepRunning, name, watcher);
}
