/*
 * Connects session actions to the workers that carry them out. With `takeLatest`, a repeated
 * action cancels the run still in progress, while `takeEvery` lets runs go on side by side.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects';
import { isHybris } from '@/root';
import { fetchAddresses } from './addressWorker';
import { fetchBuyAgainProducts } from './buyAgainWorker';
import { fetchUserProfile } from './profileWorker';
import { fetchUserSegmentation, waitForSegmentation } from './segmentationWorkers';
import { enterSession, signOut } from './sessionWorkers';
import { UserActions } from './UserActions';

export function* watchUser(): Generator {
  yield takeLatest(UserActions.continueSession, enterSession);
  yield takeEvery(UserActions.logoutUser, signOut);
  yield takeLatest(UserActions.fetchUserProfile, fetchUserProfile);
  yield takeLatest(UserActions.fetchUserAddresses, fetchAddresses);
  yield takeLatest(UserActions.fetchUserSegmentation, fetchUserSegmentation);
  // Each action brings its own `resolve`, so a later wait must not cancel an earlier one.
  yield takeEvery(UserActions.watchUserSegmentation, waitForSegmentation);
  if (isHybris) yield takeLatest(UserActions.fetchBuyAgainProducts, fetchBuyAgainProducts);
}
