import { beforeEach, expect, test, vi } from 'vitest';
import { CommerceClient } from '@/api/CommerceClient';
import { NetworkActions } from '@/api/networkState';
import { SubscriptionActions } from '@/features/account/state/SubscriptionActions';
import { CartActions } from '@/features/cart/state/CartActions';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { HomeActions } from '@/features/home/state/HomeActions';
import { ProductActions } from '@/features/product/state/ProductActions';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { UserActionTypes as User } from '@/features/session/state/UserActionTypes';
import { workers } from '@/features/session/state/userWorkers';
import { I18nService } from '@/i18n/I18nService';
import { AppProcess } from '@/platform/AppProcess';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';

type Callback = (...answer: unknown[]) => void;
type Ask = (callback: Callback) => { type: string; payload?: unknown };

const { AUTH, USER, SEGMENT_AMPLIANCE_VOCHER } = User;
/** Actions that change the session under the others, and actions without a callback. */
const OTHERS: string[] = [
  ...Object.values(AUTH),
  USER.FETCH_USER_SEGMENTATION,
  USER.FETCH_BUYAGAIN_PRODUCTS,
  SEGMENT_AMPLIANCE_VOCHER.FETCH,
];

const sessionAsk =
  (type: string): Ask =>
  (callback) => {
    const answered = { callback, onCallback: callback, meta: { resolve: callback } };
    // One action carries its callback beside the new address.
    const data = { onCallback: callback };
    return { type, payload: { ...answered, data, id: '1', customerId: shoppers.layla.id, params: {} } };
  };

const asks: Ask[] = [
  ...workers.filter(([type]) => !OTHERS.includes(type)).map(([type]) => sessionAsk(type)),
  (onCallback) => CartActions.createCart({ onCallback }),
  (onCallback) => CartActions.getCart({ onCallback }),
  (onCallback) => CartActions.buyNow({ code: 'none', quantity: 1, onCallback }),
  ...(isHybris ? [(callback: Callback) => HomeActions.saveProductReviews({ reviews: [], callback })] : []),
  (onCallback) => ProductActions.getProductDetailData({ code: 'none', onCallback }),
  (callback) =>
    RecommendationActions.fetchABTestDataFromMonetate({
      abTestData: { pageType: 'PDP' },
      slotNode: [],
      callback,
    }),
  (onCallback) => SubscriptionActions.updateSubscriptions({ communications: [], onCallback }),
];

beforeEach(async () => {
  vi.spyOn(AppProcess, 'restart').mockReturnValue();
  await I18nService.init();
});

test.each(['none', 'error', 'html', 'offline'] as const)(
  'whoever asks is answered exactly once, failure: %s',
  async (failure) => {
    const store = startStore();
    CommerceClient.initialize();
    await AuthGateway.enter(await AuthGateway.password(shoppers.layla.email, shoppers.layla.password));
    const isConnected = failure !== 'offline';
    store.dispatch(NetworkActions.networkChange({ isConnected, type: 'wifi' }));
    for (const service of ['commerce', 'broadleaf', 'content', 'monetate']) {
      if (isConnected) sandbox.shared.settingsOf(service).failure = failure;
    }

    const answers: Record<string, number> = {};
    for (const ask of asks) {
      const action = ask(() => {
        answers[action.type] += 1;
      });
      answers[action.type] = 0;
      store.dispatch(action);
    }
    const without = (count: number) => Object.keys(answers).filter((type) => answers[type] === count);
    await vi.waitFor(() => expect(without(0)).toEqual([]), { timeout: 10_000 });
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(without(1)).toEqual(Object.keys(answers));
  },
);
