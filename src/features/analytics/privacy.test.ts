import { beforeEach, expect, test, vi } from 'vitest';
import { CartService } from '@/features/cart/services/CartService';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { special } from '@/testing/catalogue';
import { putInBasket } from '@/testing/phone';
import { recordLog } from '@/testing/recordLog';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { Logger } from '@/utils/Logger';
import { AnalyticsServiceHelper } from './services/AnalyticsServiceHelper';
import { reportApiCalls } from './services/reportApiCalls';

const { standard } = special;
const sku = standard.colours[0].skus[0].sku;

let store: ReturnType<typeof startStore>;
beforeEach(async () => {
  await StorageService.userTokenClear();
  await I18nService.init();
  store = startStore();
  reportApiCalls();
});

test('events and logs hold nothing that identifies the shopper or opens a guest’s basket', async () => {
  const logEntries = recordLog();

  await AuthService.restore();
  await putInBasket(sku, 2);
  const cart = await CartService.tryMergeAndReload({ fields: 'FULL' });
  AnalyticsServiceHelper.trackBasketViewed(cart);
  AnalyticsServiceHelper.trackInitiateCheckout({ cart });
  Logger.info('The basket', cart);

  const { layla } = shoppers;
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  await new Promise((resolve) => store.dispatch(UserActions.fetchUserProfile(resolve, true)));
  const profile = UserSelector.getUserProfile(store.getState())!;
  const loginResponse = UserSelector.getLoginResponse(store.getState());
  const facts = { type: 'email', profile, loginResponse };
  AnalyticsServiceHelper.trackSignIn(facts);
  AnalyticsServiceHelper.trackLoginSuccess({ ...facts, ...profile });
  AnalyticsServiceHelper.trackProductSearch(`${layla.email} or +971 50 123 2094`, false);
  Logger.info('The shopper', profile, loginResponse);
  await AnalyticsServiceHelper.trackScreenName({ ga: 'last' });
  const { events } = sandbox.shared;
  await vi.waitFor(() => expect(events.map(({ kind }) => kind)).toContain('OpenScreen'));

  const tokens = [loginResponse?.access_token, (await StorageService.getUserToken())?.access_token];
  const { name, mobileNumber, mobileNumberUnverified, firstName, lastName } = profile;
  const secrets = [layla.email, name, mobileNumber, mobileNumberUnverified, firstName, lastName, ...tokens];
  const guid = isHybris ? cart.guid : undefined;
  const identifiers = [...secrets, guid, '1232094'].filter(Boolean) as string[];
  expect(identifiers.length, 'the shopper is a real one').toBeGreaterThan(5);
  const text = JSON.stringify([logEntries, events]);
  expect(identifiers.filter((secret) => text.includes(secret))).toEqual([]);

  const find = (kind: string) => events.find((event) => event.kind === kind)?.payload;
  expect(find('BasketViewed')).toMatchObject({
    cart: { quantity: 2, lines: [{ name: standard.name.en, quantity: 2, currency: 'AED' }] },
  });
  expect(find('SignIn')).toMatchObject({ profile: { customerId: expect.stringMatching(/./) } });
});
