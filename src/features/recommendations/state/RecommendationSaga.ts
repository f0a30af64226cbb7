/*
 * Starts a watcher for each request in the four tables, pairing its action type with its worker.
 * The tables differ in what happens when a request is repeated while an earlier one still runs.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { experienceWorkers } from '@/features/experiments/state/experienceWorkers';
import { experimentWorkers } from '@/features/experiments/state/experimentWorkers';
import { railTable } from './railTable';
import { rootRequests } from './rootRequests';

export function* watchRecommendations(): Generator {
  // takeLatest cancels the running worker of the same type. It doesn't block, so the loop goes on
  // to the next row.
  for (const { type, worker } of [...railTable, ...rootRequests]) yield takeLatest(type, worker);
  // Only the latest product's request counts. All others get their own answers.
  const ofProduct = ExperimentActions.fetchProductExperiences.type;
  for (const { type, worker } of [...experimentWorkers, ...experienceWorkers])
    yield type === ofProduct ? takeLatest(type, worker) : takeEvery(type, worker);
}
