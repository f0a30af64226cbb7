/*
 * Checks how a shopper's segment is picked for a page, and that reading the audience waits while
 * the profile is loading. Each test starts with a fresh store.
 */
import { beforeEach, expect, test } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { UserActions } from '@/features/session/state/UserActions';
import { startStore } from '@/testing/render';
import { readAudience, userSegment } from './audience';

const _slotNodeId = 'segments';
let store: AppStore;

beforeEach(() => {
  store = startStore();
});

// A page without an entry, such as 'kids', gets no segment, while an empty page name still gets
// one.
test.each([
  ['women', 'frequent'],
  ['men', 'new'],
  ['kids', ''],
  // Vouchers and strips ask for no department.
  ['', 'frequent'],
])('the segment for "%s" is "%s"', (page, segment) => {
  const segmentation = { women: 'frequent', men: 'new' };
  store.dispatch(UserActions.fetchUserSegmentationDone({ segmentation }));
  expect(userSegment(page)).toBe(segment);
});

test('a page waits for the segment of a shopper whose profile is still to come', async () => {
  store.dispatch(UserActions.fetchUserProfile());
  // Not awaited yet: the action that ends the wait is only dispatched on the next line.
  const audience = readAudience('women');
  store.dispatch(UserActions.fetchUserSegmentationDone({ segmentation: { women: 'frequent' } }));
  expect(await audience).toMatchObject({ segments: ['frequent'] });
});
