import { AppState } from 'react-native';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { getState } from '@/store/getState';
import { twoDigits } from '@/utils/dates';
import { dropTraces } from './dropTraces';
import { refreshOnReturn } from './refreshOnReturn';
import { isForeground, type StateChange } from './StateChange';

const { APP_LAUNCH } = LocalStorageKeys;

async function beginVisit(change: StateChange): Promise<void> {
  if (isForeground(change)) await LocalStorage.set(APP_LAUNCH, Date.now());
}

function durationText(duration: number): string {
  const seconds = Math.floor(Math.max(0, duration) / 1000);
  return `${twoDigits(Math.floor(seconds / 3600))}h ${twoDigits(Math.floor(seconds / 60) % 60)}m ${twoDigits(seconds % 60)}s`;
}

/** iOS makes the app inactive on its way to the background. The visit is reported at the first of the two. */
async function endVisit({ previous, next }: StateChange): Promise<void> {
  if (next === 'active' || previous === 'background') return;
  const visitStart = await LocalStorage.get<number>(APP_LAUNCH);
  if (!visitStart) return;
  await LocalStorage.set(APP_LAUNCH, null);
  const profile = UserSelector.getUserProfile(getState());
  AnalyticsServiceHelper.trackAppVisitDuration(durationText(Date.now() - visitStart), profile);
}

/** Reactions to changes of the app's state. */
export const stateSteps = [beginVisit, endVisit, dropTraces, refreshOnReturn];

/**
 * The start of the app begins a visit, since phones report only later changes. A start in the background begins none,
 * and drops the one that a crash may have left open.
 */
export const beginFirstVisit = (): Promise<void> =>
  LocalStorage.set(APP_LAUNCH, AppState.currentState === 'active' ? Date.now() : null);
