import { takeLatest } from 'redux-saga/effects';
import { workers } from './userWorkers';

export type Workers = [type: string, worker: (action: never) => Generator][];

export function* watchUser(): Generator {
  for (const [type, worker] of workers) yield takeLatest(type, worker as () => Generator);
}
