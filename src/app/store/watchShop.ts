import { sessionSteps } from '@/features/session/sessionSteps';
import { rootSaga } from './rootSaga';
import { stepsOfFeatures } from './stepsOfFeatures';

/** All that works behind the shop's screens. */
export function* watchShop(): Generator {
  sessionSteps.provide(stepsOfFeatures);
  yield* rootSaga();
}
