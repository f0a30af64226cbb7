import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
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
const fieldValue = (testId: string) => (screen.getByTestId(testId) as HTMLInputElement).value;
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
  // These tests register without verifying the number.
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
)(
  'a shopper in %s registers with an Arabic name and a "+" in the e-mail address',
  async (country, mobile) => {
    await open(country);
    await signUp({ mobile });
    await waitFor(() => expect(calls).toEqual(['signed in']));
    const [person] = sandbox.shared.rows('people');
    // The consent given here isn't asked for again later.
    expect(accountOf({ id: String(person.id) }).consent).toBe(true);
    expect(person).toMatchObject({
      name: 'ياسمين فؤاد',
      email: 'yasmin+shop@shopper.example',
      mobile: LocaleService.current().isdCode + mobile,
    });
  },
);

test('an e-mail address that has an account shows an error at its field, and nothing is lost', async () => {
  await open(isHybris ? 'ae' : 'kw');
  const mobile = isHybris ? '501112233' : '51112233';
  await signUp({ email: shoppers.layla.email, mobile });
  await screen.findByTestId('errLogin');
  expect(fieldValue('txtFullName')).toBe('ياسمين فؤاد');
  expect(fieldValue('txtMobileNumber')).toBe(mobile);
  expect(calls).toEqual([]);
});

test.runIf(isHybris)('an answer without a token may mean that the account exists', async () => {
  await open('ae');
  sandbox.shared.faults.push({ path: '/users', times: 1, delay: 0, failure: 'empty' });
  await signUp({ mobile: '501112233' });
  const note = await screen.findByTestId('errForm');
  expect(note.textContent).toBe(I18nService.t('common:mayHaveWorked'));
  expect(calls).toEqual([]);
});

test.runIf(!isHybris)(
  'if the e-mail address must be confirmed first, the shopper is not signed in',
  async () => {
    runAs({ concept: 'voltari' });
    await open('ae');
    await signUp({ mobile: '501112233' });
    await screen.findByText('Your account is almost ready');
    expect(calls).toEqual([]);
    fireEvent.click(within(screen.getByRole('alertdialog')).getByRole('button'));
    expect(calls).toEqual(['closed']);
  },
);

test('after swiping the sign-in away, the registration form is open as before, and can be closed', async () => {
  await open(isHybris ? 'ae' : 'kw');
  await press('btnSignIn');
  await screen.findByTestId('txtPassword');
  // A swipe does not press the page's back button.
  await act(async () => NavigationService.goBack());
  expect(calls).toEqual([]);
  await press(isHybris ? 'toCross' : 'toBackArrow');
  expect(calls).toEqual(['closed']);
});

test('swiping the verification away after a sign-in ends with the shopper signed in', async () => {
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
