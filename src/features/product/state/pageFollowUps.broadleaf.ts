import { put } from 'redux-saga/effects';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import type { FollowUps } from './productFlow';
import { withoutToken } from './productParts';

/** Further steps when a product's page opens. */
export const pageFollowUps: FollowUps = {
  *loaded(product, { screenName }) {
    const known = withoutToken(product);
    yield put(AnalyticsActions.trackProductView({ previousScreenName: screenName, product: known }));
    yield put(RecommendationActions.fetchRecommendationsForPDP(known));
  },
};
