import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { cartCodes } from '@/features/cart/codes/cartCodes';
import { getEnteredCodes } from '@/features/cart/codes/getEnteredCodes';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useAppNavigation';
import { askForPush } from '@/platform/PushPermission';
import { SocialSignIn } from '@/platform/SocialSignIn';
import type { FacebookIdentity } from '@/platform/SocialSignInTypes';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { devicesOf } from '@/testing/messages';
import { phone } from '@/testing/phone';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { shoppers, socialIdentity } from '@/testing/shoppers';
import type { AuthOutcome } from '../finishAuthJourney';
import { SignInScreen } from './SignInScreen';
import { SignUpScreen } from './SignUpScreen';

const { layla, sharedMobile, unverifiedEmail, withoutMembership } = shoppers;

let outcomes: AuthOutcome[];
const opener = { onOutcome: (outcome: AuthOutcome) => outcomes.push(outcome) };

const press = (testId: string) => act(async () => fireEvent.click(screen.getByTestId(testId)));
const type = (testId: string, value: string) =>
  fireEvent.change(screen.getByTestId(testId), { target: { value } });
const fieldValue = (testId: string) => (screen.getByTestId(testId) as HTMLInputElement).value;

async function signIn({ email, password }: { email: string; password: string }): Promise<void> {
  type('txtEmail', email);
  type('txtPassword', password);
  await press('btnIsSubmitButton');
}

let verification: object;
function Verification() {
  verification = useParams();
  return <Text testID="verification">verification</Text>;
}

async function open(params: object = {}): Promise<void> {
  const others = { confirmMobileNumber: Verification };
  await renderScreen(SignInScreen, { store: startStore(), params, others });
  await screen.findByTestId('txtEmail');
}

beforeEach(async () => {
  outcomes = [];
  await I18nService.init();
  await StorageService.userTokenClear();
  await StorageService.setCookieOnDevice('');
});
afterEach(() => {
  cleanup();
  runAs();
  vi.restoreAllMocks();
});

const fromBasket = { fromBasket: true, showCheckoutAsGuest: true };
const close = () => press(isHybris ? 'toCross' : 'toBackArrow');

test.each<[string, object, end: () => Promise<unknown>, outcome: AuthOutcome]>([
  ['the basket, signed in', fromBasket, () => signIn(layla), 'signed in'],
  ['the basket, as a guest', fromBasket, () => press('btnCheckoutAsGuest'), 'guest checkout'],
  ['the basket, closed', fromBasket, close, 'closed'],
  ['a heart, signed in', { showFavourites: true }, () => signIn(layla), 'signed in'],
])('the opener is told once of the outcome: %s', async (_, params, end, outcome) => {
  await open({ ...opener, ...params });
  await end();
  await waitFor(() => expect(outcomes).toEqual([outcome]));
  // Further presses change nothing.
  await close();
  expect(outcomes).toEqual([outcome]);
});

test.each(['before', 'during'])(
  'if another opener takes over the page %s a sign-in, only that one is told of it',
  async (moment) => {
    await open(opener);
    for (const name of ['commerce', 'broadleaf']) sandbox.shared.settingsOf(name).delay = 50;
    if (moment === 'during') await signIn(layla);
    const later: AuthOutcome[] = [];
    const params = { onOutcome: (outcome: AuthOutcome) => later.push(outcome) };
    await act(async () => NavigationService.navigation?.dispatch(CommonActions.navigate('screen', params)));
    expect(outcomes).toEqual(['closed']);
    if (moment === 'before') await signIn(layla);
    await waitFor(() => expect(later).toEqual(['signed in']));
    expect(outcomes).toEqual(['closed']);
  },
);

test('a guest’s promo code survives the sign-in, even if the basket was not opened since the start', async () => {
  const { add, basket, begin, read, restart, settled, skuOf } = phone;
  await begin();
  await settled(add(skuOf(special.standard)));
  await read();
  await cartCodes.addCode('WELCOME10');
  restart();
  await AuthService.restore();
  await waitFor(() => expect(CartSelector.getBasketCount(phone.store.getState())).toBe(1));
  await renderScreen(SignInScreen, { store: phone.store, params: opener });
  await screen.findByTestId('txtEmail');
  await allQuiet();
  await signIn(shoppers.gold);
  await waitFor(() => expect(outcomes).toEqual(['signed in']));
  await read();
  expect(getEnteredCodes(basket(), true).map(({ id }) => id)).toEqual(['WELCOME10']);
});

const Page = () => null;
const Sheet = createNativeStackNavigator<Record<string, undefined>>();
const AuthStack = () => (
  <Sheet.Navigator>
    <Sheet.Screen name="signIn" component={SignInScreen} />
    <Sheet.Screen name="signUp" component={SignUpScreen} />
    <Sheet.Screen name="commonWebView" component={Page} />
  </Sheet.Navigator>
);

const go = (name: string, params?: object) =>
  act(async () => NavigationService.navigation?.dispatch(CommonActions.navigate(name, params)));
const openPages = () => NavigationService.navigation?.getRootState()?.routes.map(({ name }) => name);

test('a sign-in that ends below the page of a link closes, and that page stays open', async () => {
  await renderScreen(Page, { store: startStore(), others: { authStack: AuthStack, commonWebView: Page } });
  await go('authStack', { screen: 'signIn', params: opener });
  await screen.findByTestId('txtEmail');
  for (const name of ['commerce', 'broadleaf']) sandbox.shared.settingsOf(name).delay = 50;
  await signIn(layla);
  await act(async () => NavigationService.push('commonWebView', { url: '' }));
  await waitFor(() => expect(outcomes).toEqual(['signed in']));
  expect(openPages()).toEqual(['screen', 'commonWebView']);
});

test('a registration form still closes after another opener’s sign-in above it was swiped away', async () => {
  await renderScreen(Page, { store: startStore(), others: { authStack: AuthStack } });
  await go('authStack', { screen: 'signUp', params: opener });
  await press('btnSignIn');
  await screen.findByTestId('txtPassword');
  await go('authStack', { screen: 'signIn', params: {} });
  await act(async () => NavigationService.goBack());
  await close();
  expect(openPages()).toEqual(['screen']);
});

test('closing the page cancels a sign-in that is still being sent', async () => {
  await open(opener);
  const backEnds = ['commerce', 'broadleaf'].map((name) => sandbox.shared.settingsOf(name));
  for (const settings of backEnds) settings.delay = 100;
  await signIn(layla);
  await close();
  expect(outcomes).toEqual(['closed']);

  for (const settings of backEnds) settings.delay = 0;
  await allQuiet();
  expect(await StorageService.isLoggedInUser()).toBe(false);
  expect(outcomes).toEqual(['closed']);
});

test('closing the page also cancels a sign-in for which Facebook is still asking', async () => {
  const identity = await socialIdentity('facebook', 'facebook@shopper.example');
  let answer = (_identity: FacebookIdentity) => {};
  vi.spyOn(SocialSignIn, 'facebook').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await open(opener);
  await press('btnFacebook');
  await close();
  answer(identity);
  await allQuiet();
  expect(await StorageService.isLoggedInUser()).toBe(false);
  expect(outcomes).toEqual(['closed']);
});

test.runIf(!isHybris).each([
  ['visible', 'none', true],
  ['hidden', 'none', false],
  // A slow engine must not delay the sign-in.
  ['visible', 'timeout', false],
] as const)(
  'the order of the page, with the experiment "%s" and the failure "%s"',
  async (outcome, failure, isFormFirst) => {
    const engine = sandbox.shared.settingsOf('monetate');
    engine.switches.signIn_UI_ComponentReorder = outcome;
    engine.failure = failure;
    await open(opener);
    const form = screen.getByTestId('txtEmail');
    const isBefore = form.compareDocumentPosition(screen.getByTestId('btnFacebook'));
    expect(isBefore === Node.DOCUMENT_POSITION_FOLLOWING).toBe(isFormFirst);
  },
);

test('a sign-in does not wait for the loyalty programme', async () => {
  await open(opener);
  sandbox.shared.faults.push({ path: '/loyalty', times: 9, delay: 60_000, failure: 'none' });
  await signIn(withoutMembership);
  await waitFor(() => expect(outcomes).toEqual(['signed in']));
});

test.each(['zento', 'voltari'])(
  'in the %s app, a signed-in shopper’s messages come to this phone',
  async (concept) => {
    runAs({ concept });
    sandbox.shared.settingsOf('phone').switches.push = 'yes';
    await askForPush();
    await open(opener);
    await signIn(layla);
    await waitFor(() => expect(devicesOf(sandbox.shared, layla.id).size).toBe(1));
  },
);

test.runIf(!isHybris)('a shopper’s addresses are loaded after the sign-in', async () => {
  await open(opener);
  await signIn(layla);
  const addresses = () => UserSelector.getUserAddresses(StoreProviderService.getStore().getState());
  await waitFor(() => expect(addresses()).toHaveLength(3));
});

test('a shopper without a verified number must verify it before the sign-in ends', async () => {
  await open(opener);
  await signIn(sharedMobile);
  await screen.findByTestId('verification');
  expect(verification).toMatchObject({
    otpOriginSource: 'SIGN_IN',
    viewMode: isHybris ? 'CONFIRM_MOBILE' : 'MOBILE_IN_USE',
    mobileNumber: sharedMobile.mobile.number,
  });
  expect(outcomes).toEqual([]);
});

test.each<
  [string, { email: string; password: string }, failure: 'none' | 'html', hybris: string, broadleaf: string]
>([
  ['a wrong password', { ...layla, password: 'guess1' }, 'none', 'incorrect', 'Wrong Credentials'],
  ['a web page as the answer', layla, 'html', 'Something went wrong', 'went wrong'],
])('%s shows an error and keeps what was typed', async (_, shopper, failure, hybris, broadleaf) => {
  await open(opener);
  for (const service of ['commerce', 'broadleaf']) sandbox.shared.settingsOf(service).failure = failure;
  await signIn(shopper);
  const note = await screen.findByTestId('errForm');
  expect(note.textContent).toContain(isHybris ? hybris : broadleaf);
  expect([fieldValue('txtEmail'), fieldValue('txtPassword')]).toEqual([shopper.email, shopper.password]);
  expect(screen.queryByTestId('loadingSpinner')).toBeNull();
  expect(outcomes).toEqual([]);
});

test.runIf(!isHybris)(
  'an e-mail address that is not confirmed yet is explained at the top of the page',
  async () => {
    await open();
    await signIn(unverifiedEmail);
    await screen.findByTestId('errorNote');
  },
);

test.runIf(isHybris)('the refusal of an e-mail address does not stay at the mobile number', async () => {
  await open();
  await signIn({ ...layla, password: 'Wrong-1-guess' });
  // Those of earlier tests are open, too.
  for (const button of await screen.findAllByText(I18nService.t('common:close'))) fireEvent.click(button);
  await press('btnOtherSignInMode');
  expect(screen.queryByText(I18nService.t('myAccount:wrongCredentialsErrorMessage'))).toBeNull();
});

test.runIf(isHybris)('a shopper can sign in with the mobile number, and then the password', async () => {
  await open(opener);
  await press('btnOtherSignInMode');
  expect(screen.queryByTestId('txtPassword')).toBeNull();
  type('txtMobileNumber', layla.mobile.number);
  await press('btnIsSubmitButton');
  type('txtPassword', layla.password);
  await press('btnIsSubmitButton');
  await waitFor(() => expect(outcomes).toEqual(['signed in']));
  expect(await AuthService.reloadProfile()).toMatchObject({ firstName: layla.firstName });
});
