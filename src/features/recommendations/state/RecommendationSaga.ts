import { takeEvery, takeLatest } from 'redux-saga/effects';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { experienceQuestions } from '@/features/experiments/state/experienceQuestions';
import { experimentQuestions } from '@/features/experiments/state/experimentQuestions';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { ownQuestions } from './ownQuestions';
import { railTable } from './railTable';
import { proofOfBasket, proofOfListing } from './socialProof';

const engine = () => RecommendationsService.engine;

function tellOfEvent({ payload }: ReturnType<typeof RecommendationActions.sendABTestEvent>): void {
  RecommendationsService.trackMonetateABTest(typeof payload === 'string' ? { eventName: payload } : payload);
}

export function* watchRecommendations(): Generator {
  for (const { type, worker } of [...railTable, proofOfBasket, ...ownQuestions])
    yield takeLatest(type, worker);
  for (const { type, worker } of [...experimentQuestions, ...experienceQuestions, proofOfListing])
    yield takeEvery(type, worker);

  yield takeEvery(RecommendationActions.sendABTestEvent, tellOfEvent);
  yield takeEvery(RecommendationActions.sendRecommendationClickEvent, ({ payload }) => {
    engine().sendRecommendationClickEvent(payload);
  });
  yield takeEvery(RecommendationActions.sendEndcapImpressionEvent, ({ payload }) => {
    engine().sendEndcapImpressions(payload);
  });
  yield takeEvery(RecommendationActions.sendEndcapClickEvent, ({ payload }) => {
    engine().sendEndcapClicks(payload);
  });
  yield takeEvery(
    [RecommendationActions.sendPaymentPageCTCClickEvent, RecommendationActions.sendCartPageCTCClickEvent],
    RecommendationsService.trackPaymentCTCClickEvent,
  );
}
