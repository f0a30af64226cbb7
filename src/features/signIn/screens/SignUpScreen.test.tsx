import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import type { CountryCode } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { ConfirmMobileNumberScreen } from './ConfirmMobileNumberScreen';
import { SignInScreen } from './SignInScreen';
import { SignUpScreen } from './SignUpScreen';

let calls: string[];
const opener = { onOutcome: (outcome: string) => calls.push(outcome) };

const type = (testId: string, value: string) =>
  fireEvent.change(screen.getByTestId(testId), { target: { value } });
const typed = (testId: string) => (screen.getByTestId(testId) as HTMLInputElement).value;
const press = (testId: string) => act(async () => fireEvent.click(screen.getByTestId(testId)));

async function signUp({
  name = 'ياسمين فؤاد',
  email = 'yasmin+shop@shopper.example',
  mobile = '',
}): Promise<void> {
  type('txtFullName', name);
  type('txtEmail', email);
  type('txtEnterPassword', 'Sandbox2024!');
  type('txtMobileNumber', mobile);
  await press('chkConsent');
  await press('btnIsSubmitButton');
}

async function open(country: CountryCode): Promise<void> {
  await LocaleService.setLocale({ country });
  // Here the number is not proved first.
  configuration.use({
    ...configuration.current(),
    shouldEnableSignUpPhoneMandatoryVerificationFlow: false,
    shouldEnableGuestOtpVerificationOvantiFlow: false,
    isMobileVerificationEnabled: isHybris,
  });
  await renderScreen(SignUpScreen, {
    store: startStore(),
    params: opener,
    others: { signIn: SignInScreen, confirmMobileNumber: ConfirmMobileNumberScreen },
  });
}

beforeEach(async () => {
  calls = [];
  await I18nService.init();
});
afterEach(() => {
  cleanup();
  runAs();
});

test.each<[CountryCode, string]>(
  isHybris
    ? [
        ['ae', '501112233'],
        ['sa', '551112233'],
      ]
    : [
        ['eg', '1001112233'],
        ['kw', '51112233'],
      ],
)('a shopper in %s registers with an Arabic name and a "+" in the address', async (country, mobile) => {
  await open(country);
  await signUp({ mobile });
  await waitFor(() => expect(calls).toEqual(['signed in']));
  const [person] = sandbox.shared.rows('people');
  // The consent from the sign-up isn't asked for again.
  expect(accountOf({ id: String(person.id) }).consent).toBe(true);
  expect(person).toMatchObject({
    name: 'ياسمين فؤاد',
    email: 'yasmin+shop@shopper.example',
    mobile: LocaleService.current().isdCode + mobile,
  });
});

test('an address that has an account is told at its field, and nothing is lost', async () => {
  await open(isHybris ? 'ae' : 'kw');
  const mobile = isHybris ? '501112233' : '51112233';
  await signUp({ email: shoppers.layla.email, mobile });
  await screen.findByTestId('errLogin');
  expect(typed('txtFullName')).toBe('ياسمين فؤاد');
  expect(typed('txtMobileNumber')).toBe(mobile);
  expect(calls).toEqual([]);
});

test.runIf(isHybris)('an answer without a token is told in the shopper’s words', async () => {
  await open('ae');
  sandbox.shared.faults.push({ path: '/users', times: 1, delay: 0, failure: 'empty' });
  await signUp({ mobile: '501112233' });
  const note = await screen.findByTestId('errForm');
  expect(note.textContent).toBe(I18nService.t('common:genericError'));
  expect(calls).toEqual([]);
});

test.runIf(!isHybris)('where an e-mail must be confirmed first, nobody counts as signed in', async () => {
  runAs({ concept: 'voltari' });
  await open('ae');
  await signUp({ mobile: '501112233' });
  await screen.findByText('Your account is almost ready');
  expect(calls).toEqual([]);
  await press('btnCancelAlert');
  expect(calls).toEqual(['closed']);
});

test('who swipes the sign-in away finds the form beneath as before, and can close it', async () => {
  await open(isHybris ? 'ae' : 'kw');
  await press('btnSignIn');
  await screen.findByTestId('txtPassword');
  // A swipe asks no button of the page.
  await act(async () => NavigationService.goBack());
  expect(calls).toEqual([]);
  await press(isHybris ? 'toCross' : 'toBackArrow');
  expect(calls).toEqual(['closed']);
});

test('who has signed in and swipes the verification away has ended the visit', async () => {
  await open('ae');
  configuration.change({ isMobileVerificationEnabled: true });
  await press('btnSignIn');
  await screen.findByTestId('txtPassword');
  const fill = (testId: string, value: string) =>
    fireEvent.change(screen.getAllByTestId(testId).at(-1)!, { target: { value } });
  fill('txtEmail', shoppers.sharedMobile.email);
  fill('txtPassword', shoppers.sharedMobile.password);
  await act(async () => fireEvent.click(screen.getAllByTestId('btnIsSubmitButton').at(-1)!));
  await waitFor(() => expect(NavigationService.getCurrentScreen()).toBe('confirmMobileNumber'));
  expect(calls).toEqual([]);
  await act(async () => NavigationService.goBack());
  await waitFor(() => expect(calls).toEqual(['signed in']));
});
