import { take } from 'redux-saga/effects';
import { isHybris } from '@/root';
import { AnalyticsService } from '../services/AnalyticsService';
import { AnalyticsActionTypes } from './AnalyticsActions';

const { TRACK_EVENT, TRACK_MONETATE_EVENT, TRACK_VUE_EVENT } = AnalyticsActionTypes;

const TAKERS: Record<string, (payload: never) => Promise<void>> = {
  [TRACK_EVENT]: AnalyticsService.trackEvent,
  [TRACK_MONETATE_EVENT]: AnalyticsService.trackMonetateEvent,
  ...(isHybris && { [TRACK_VUE_EVENT]: AnalyticsService.trackVueEvent }),
};

export function* watchAnalytics(): Generator {
  while (true) {
    const { type, payload } = (yield take(Object.keys(TAKERS))) as { type: string; payload?: never };
    if (payload) TAKERS[type](payload);
  }
}
