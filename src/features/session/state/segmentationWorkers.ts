import { call, delay, put, race, spawn, take } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { findAppAction } from '@/features/experiments/state/decisions';
import { ABTestSlotNode } from '@/features/experiments/vocabulary';
import type { MonetateAppAction } from '@/models/MonetateJson';
import { messageOf } from '@/store/request';
import { rememberShopper } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { type Segmentation, UserActions } from './UserActions';

type Steps = Generator<unknown, void, never>;

/** The first decision for a slot, leaving out control groups. */
const decisionOf = (slot: string, { actions }: MonetateResponse): MonetateAppAction | undefined =>
  findAppAction(
    slot,
    actions.filter(({ isControl }) => isControl === false).flatMap(({ json }) => json?.appActions ?? []),
  );

/** The values by page are in the entry's settings. */
const segmentationOf = (entry?: MonetateAppAction): Segmentation | null =>
  entry ? { segmentation: {}, ...entry.metadata[0] } : null;

export function* fetchUserSegmentation(): Steps {
  let segmentation: Segmentation | null = null;
  const hasShopperChanged = yield* rememberShopper();
  try {
    const answer: MonetateResponse = yield call(
      RecommendationsService.engine.getCustomerSegmentationExperience,
    );
    // The next shopper has asked again, and that answer goes to everybody who waits.
    if (yield* hasShopperChanged()) return;
    segmentation = segmentationOf(decisionOf(ABTestSlotNode.USER_SEGMENTATION, answer));
  } catch (error) {
    Logger.info('The shopper’s segments are not known', messageOf(error));
  }
  yield put(UserActions.fetchUserSegmentationDone(segmentation));
}

type Wait = ReturnType<typeof UserActions.watchUserSegmentation>;

function* waitForSegmentation({ payload }: Wait): Steps {
  yield race([take(UserActions.fetchUserSegmentationDone), delay(ConfigHelper.getSegmentationAPITimeout())]);
  payload.meta.resolve(true);
}

/**
 * Releases a caller when the segments are there, at the latest after the configured time. Several may wait side
 * by side.
 */
export function* watchUserSegmentation(action: Wait): Steps {
  yield spawn(waitForSegmentation, action);
}
