import { identity } from '@/features/analytics/trackers/identity';
import { sessionSteps } from '@/features/session/sessionSteps';
import { rootSaga } from './rootSaga';
import { shopperIdentity } from './shopperIdentity';
import { stepsOfFeatures } from './stepsOfFeatures';

/** Joins the features and runs their watchers. */
export function* watchShop(): Generator {
  sessionSteps.provide(stepsOfFeatures);
  identity.provide(shopperIdentity);
  yield* rootSaga();
}
