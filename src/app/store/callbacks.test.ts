import { beforeEach, expect, test, vi } from 'vitest';
import { NetworkActions } from '@/api/networkState';
import { CartActions } from '@/features/cart/state/CartActions';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { I18nService } from '@/i18n/I18nService';
import { AppProcess } from '@/platform/AppProcess';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';

type Callback = (...answer: unknown[]) => void;
type Ask = (callback: Callback) => { type: string; payload?: unknown };

const asks: Ask[] = [
  (callback) => UserActions.fetchUserProfile(callback),
  (callback) => UserActions.fetchUserAddresses({ callback }),
  (callback) => UserActions.watchUserSegmentation({ meta: { resolve: callback } }),
  (callback) => CartActions.openCart({ callback }),
  (callback) => CartActions.getCart({ callback }),
  (callback) => CartActions.buyNow({ code: 'none', quantity: 1, callback }),
  (callback) =>
    ExperimentActions.fetchABTestDataFromMonetate({
      abTestData: { pageType: 'PDP' },
      slotNode: [],
      callback,
    }),
];

beforeEach(async () => {
  vi.spyOn(AppProcess, 'restart').mockReturnValue();
  await I18nService.init();
});

test.each(['none', 'error', 'html', 'offline'] as const)(
  'every request calls back exactly once, failure: %s',
  async (failure) => {
    const store = startStore();
    await AuthService.enter(
      await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
    );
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
    await vi.waitFor(() => expect(without(0)).toEqual([]));
    await allQuiet();
    expect(without(1)).toEqual(Object.keys(answers));
  },
);
