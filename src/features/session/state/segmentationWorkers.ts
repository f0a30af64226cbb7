import { call, delay, put, race, take } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { findAppAction } from '@/features/experiments/state/decisions';
import { ABTestSlotNode } from '@/features/experiments/vocabulary';
import type { MonetateAppAction } from '@/models/MonetateJson';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { rememberShopperNow } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { type Segmentation, UserActions } from './UserActions';

type Steps = Generator<unknown, void, never>;

/** The first decision for a slot, leaving out control groups. */
const findDecision = (slot: string, { actions }: MonetateResponse): MonetateAppAction | undefined =>
  findAppAction(
    slot,
    actions.filter(({ isControl }) => isControl === false).flatMap(({ json }) => json?.appActions ?? []),
  );

export function* fetchUserSegmentation(): Steps {
  let segmentation: Segmentation | null = null;
  const hasShopperChanged = rememberShopperNow();
  try {
    const response: MonetateResponse = yield call(
      RecommendationsService.engine.getCustomerSegmentationExperience,
    );
    // Hybris asks again once a new member's profile is there, and that response goes to everybody who waits.
    if (isHybris && hasShopperChanged()) return;
    const decision = findDecision(ABTestSlotNode.USER_SEGMENTATION, response);
    if (decision) segmentation = { segmentation: decision.segmentation ?? {} };
  } catch (error) {
    Logger.info('The shopper’s segments are not known', messageOf(error));
  }
  yield put(UserActions.fetchUserSegmentationDone(segmentation));
}

/** Releases a caller when the segments are there, at the latest after the configured time. */
export function* waitForSegmentation({
  payload,
}: ReturnType<typeof UserActions.watchUserSegmentation>): Steps {
  yield race([take(UserActions.fetchUserSegmentationDone), delay(ConfigHelper.getSegmentationAPITimeout())]);
  payload.meta.resolve(true);
}
