import { takeEvery, takeLatest } from 'redux-saga/effects';
import type { Endcap } from '@/features/experiments/services/engineEvents';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { experienceTable } from '@/features/experiments/state/experienceTable';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { request } from '@/store/request';
import { ownQuestions } from './ownQuestions';
import { railTable } from './railTable';

const tellOfPress = request<{ name: string }>({
  name: 'Press on a rail',
  call: (press) => RecommendationsService.engine.sendRecommendationClickEvent(press),
});
const tellOfImpressions = request<Endcap>({
  name: 'Seen products of a rail',
  call: (endcap) => RecommendationsService.engine.sendEndcapImpressions(endcap),
});
const tellOfClicks = request<Endcap>({
  name: 'Pressed products of a rail',
  call: (endcap) => RecommendationsService.engine.sendEndcapClicks(endcap),
});

function tellOfEvent({ payload }: ReturnType<typeof RecommendationActions.sendABTestEvent>): void {
  RecommendationsService.trackMonetateABTest(typeof payload === 'string' ? { eventName: payload } : payload);
}

export function* watchRecommendations(): Generator {
  for (const { type, worker } of [...railTable, ...ownQuestions]) yield takeLatest(type, worker);
  for (const { type, worker } of experienceTable) yield takeEvery(type, worker);

  yield takeEvery(RecommendationActions.sendABTestEvent, tellOfEvent);
  yield takeEvery(RecommendationActions.sendRecommendationClickEvent, tellOfPress);
  yield takeEvery(RecommendationActions.sendEndcapImpressionEvent, tellOfImpressions);
  yield takeEvery(RecommendationActions.sendEndcapClickEvent, tellOfClicks);
  yield takeEvery(
    [RecommendationActions.sendPaymentPageCTCClickEvent, RecommendationActions.sendCartPageCTCClickEvent],
    RecommendationsService.trackPaymentCTCClickEvent,
  );
}
