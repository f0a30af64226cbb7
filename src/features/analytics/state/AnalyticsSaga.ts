import { take } from 'redux-saga/effects';
import type { AnalyticsEvent } from '../EventType';
import { AnalyticsService } from '../services/AnalyticsService';
import { TRACK_EVENT } from './AnalyticsActions';

export function* watchAnalytics(): Generator {
  while (true) {
    const { payload } = (yield take(TRACK_EVENT)) as { payload?: AnalyticsEvent };
    AnalyticsService.trackEvent(payload);
  }
}
