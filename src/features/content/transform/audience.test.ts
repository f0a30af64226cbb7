import { expect, test, vi } from 'vitest';
import { ABTestSlotNode } from '@/features/experiments/vocabulary';
import { UserActions } from '@/features/session/state/UserActions';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { readAudience } from './audience';

test('a guest sees the pages of the segment that the personalisation service tells, for each page its own', async () => {
  need('experiments');
  sandbox.shared.settingsOf('monetate').switches[ABTestSlotNode.USER_SEGMENTATION] = 'visible';
  const store = startStore();
  store.dispatch(UserActions.fetchUserSegmentation());
  await vi.waitFor(async () => expect((await readAudience('men')).segment).toBe('new'));
  expect((await readAudience('women')).segment).toBe('frequent');
});
