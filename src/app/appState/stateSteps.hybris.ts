import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { StoreProviderService } from '@/store/StoreProviderService';
import { DateUtil } from '@/utils/DateUtil';
import { clearPerformanceTracker } from '@/utils/performance/traces';
import { countMessages } from './countMessages';
import { doubtBasket } from './doubtBasket';
import { isForeground, type StateChange } from './StateChange';

const { APP_LAUNCH } = LocalStorageKeys;

async function beginVisit(change: StateChange): Promise<void> {
  if (isForeground(change)) await LocalStorage.set(APP_LAUNCH, Date.now());
}

/** iOS makes the app inactive on its way to the background. The visit is reported at the first of the two. */
async function endVisit({ previous, next }: StateChange): Promise<void> {
  if (next === 'active' || previous === 'background') return;
  const begunAt = await LocalStorage.get<number>(APP_LAUNCH);
  if (!begunAt) return;
  await LocalStorage.set(APP_LAUNCH, null);
  const { dispatch, getState } = StoreProviderService.getStore();
  const visit = DateUtil.getAppVisitDuration(begunAt, UserSelector.getUserProfile(getState()));
  if (visit) dispatch(AnalyticsActions.trackAppVisitDuration(visit.visitDurationString, visit.userProfile));
}

/** Waiting times that a pause would falsify. */
function dropTraces({ previous, next }: StateChange): void {
  if (next === 'background' && previous !== 'background') clearPerformanceTracker();
}

/** Reactions to changes of the app's state. */
export const stateSteps = [beginVisit, endVisit, dropTraces, countMessages, doubtBasket];

/** Drops a visit that a crash left open, so that the next one's length is right. */
export const forgetOpenVisit = (): Promise<void> => LocalStorage.set(APP_LAUNCH, null);
