import { expect, test, vi } from 'vitest';
import { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ABTestSlotNode } from '@/features/experiments/vocabulary';
import { UserActions } from '@/features/session/state/UserActions';
import { ObjectMapper } from '@/models/ObjectMapper';
import { startStore } from '@/testing/render';
import { readAudience } from './audience';

test('a guest sees the pages of the segment that the personalisation service tells, for each page its own', async () => {
  const store = startStore();
  const metadata = [{ segmentation: { women: 'frequent', men: 'new' } }];
  const json = { app_actions: [{ slotNodeId: ABTestSlotNode.USER_SEGMENTATION, metadata }] };
  vi.spyOn(RecommendationsService.engine, 'getCustomerSegmentationExperience').mockResolvedValue(
    ObjectMapper.deserialize(MonetateResponse, { actions: [{ isControl: false, json }] }),
  );
  store.dispatch(UserActions.fetchUserSegmentation());
  await vi.waitFor(async () => expect((await readAudience('men')).segment).toBe('new'));
  expect((await readAudience('women')).segment).toBe('frequent');
});
