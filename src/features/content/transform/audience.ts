import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';

/** The audience of a page. Read once, so that a sign-in in between doesn't mix two of them. */
export interface Audience {
  siteId: string;
  segments: readonly string[];
  isSegmented: boolean;
}

/** The segment, where a shopper has only one. */
export const userSegment = (page = ''): string => UserSelector.getUserSegments(getState(), page)[0] ?? '';

/** Set while the personalisation service is being asked. */
export const segmentRequest = { isRunning: false };

/** Resolves when the segment is known or has taken too long. */
const waitForSegment = (): Promise<unknown> =>
  new Promise((resolve) => dispatch(UserActions.watchUserSegmentation({ meta: { resolve } })));

/** True while the profile or the segment of a new member is loading. */
const isSegmentPending = (): boolean =>
  segmentRequest.isRunning || (isHybris && UserSelector.getUserProfileLoading(getState()));

/** Waits for the data of a new member, because the page depends on it. */
export async function waitForShopper(): Promise<void> {
  if (isSegmentPending()) await waitForSegment();
}

export async function readAudience(pageKey: string): Promise<Audience> {
  const isSegmented = ConfigHelper.userSegmentationEnabled();
  if (isSegmented) await waitForShopper();
  const segments = UserSelector.getUserSegments(getState(), pageKey);
  return { siteId: ConfigHelper.getSiteId(), segments, isSegmented };
}
