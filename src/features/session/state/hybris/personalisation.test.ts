import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { configuration } from '@/config/configuration';
import { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ABTestSlotNode } from '@/features/experiments/vocabulary';
import { ObjectMapper } from '@/models/ObjectMapper';
import { startStore } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { AuthGateway } from '../../services/AuthGateway';
import { type Segmentation, UserActions } from '../UserActions';
import { UserSelector } from '../UserSelector';

const { engine } = RecommendationsService;
let store: AppStore;

const decision = (slotNodeId: string, isControl: boolean, metadata: object[] = []) =>
  ObjectMapper.deserialize(MonetateResponse, {
    actions: [{ isControl, json: { app_actions: [{ slotNodeId, metadata }] } }],
  });
const testOf = (pageId: string) =>
  new Promise<Segmentation | null>((resolve) =>
    store.dispatch(UserActions.performDepartmentABTest({ pageId, meta: { resolve } })),
  );

beforeEach(() => {
  store = startStore();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  [false, 'gold'],
  [true, ''],
])(
  'a department shows the shopper’s segment, but not in the control group (%s)',
  async (isControl, value) => {
    const own = decision(ABTestSlotNode.USER_SEGMENTATION, false, [{ segmentation: { women: 'gold' } }]);
    vi.spyOn(engine, 'getCustomerSegmentationExperience').mockResolvedValue(own);
    vi.spyOn(engine, 'performDepartmentABTest').mockResolvedValue(
      decision(ABTestSlotNode.DEPT_AB_TESTING, isControl),
    );
    const known = new Promise((resolve) =>
      store.dispatch(UserActions.watchUserSegmentation({ meta: { resolve } })),
    );
    store.dispatch(UserActions.fetchUserSegmentation());
    await known;
    const answers = await Promise.all([testOf('women'), testOf('women')]);
    const expected = { segmentation: { women: value }, cachedSegmentationDepts: ['women'] };
    expect(answers).toMatchObject([expected, expected]);
  },
);

test('whoever waits for the segments goes on without them after a time', async () => {
  configuration.use({ segmentationApiTimeout: 3000 });
  vi.useFakeTimers();
  const released = vi.fn();
  for (const name of ['first', 'second']) {
    store.dispatch(UserActions.watchUserSegmentation({ meta: { resolve: () => released(name) } }));
  }
  await vi.advanceTimersByTimeAsync(2999);
  expect(released).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(released.mock.calls.flat()).toEqual(['first', 'second']);
});

test('what a shopper bought before is offered again as the search knows it', async () => {
  await AuthGateway.enter(await AuthGateway.password(shoppers.layla.email, shoppers.layla.password));
  store.dispatch(UserActions.fetchBuyAgainProducts());
  const products = await vi.waitUntil(() => UserSelector.getBuyAgainProducts(store.getState()));
  expect(products).toHaveLength(6);
  expect(products[0]).toMatchObject({ id: expect.any(String), name: expect.any(String) });
});
