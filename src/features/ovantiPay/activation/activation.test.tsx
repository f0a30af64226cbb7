import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, onTestFinished, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { accountOf, cast, sentMessages } from '@/testing/shoppers';
import { OvantiPayWalletBenefitsScreen } from '../screens/OvantiPayWalletBenefitsScreen';
import { OvantiPayCreationStatusModal } from './results';

const people = isHybris ? cast.ae : cast.kw;
const press = (testId: string) => act(async () => fireEvent.click(screen.getByTestId(testId)));
const type = (testId: string, value: string) =>
  fireEvent.change(screen.getByTestId(testId), { target: { value } });
const lastCode = () => /\d+$/.exec(sentMessages().at(-1)?.text ?? '')?.[0] ?? '';
const calls = (path: RegExp) => sandbox.shared.requests.filter((one) => path.test(one.path)).length;

async function openFor({ email, password, country }: typeof people.layla): Promise<void> {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(OvantiPayWalletBenefitsScreen, { store: phone.store, params: { isOvantiPay: false } });
  await press('btnPromotionButton');
}

async function enterSentCode(): Promise<void> {
  await screen.findByTestId('txtCode1');
  type('txtCode1', lastCode());
  await press('btnIsSubmitButton');
}

test('a found membership is linked once, and then the wallet is active', async () => {
  await openFor(people.unlinked);
  const link = await screen.findByTestId('btnLinkAndActivate');
  await act(async () => {
    fireEvent.click(link);
    fireEvent.click(link);
  });
  if (!isHybris) await enterSentCode();
  await screen.findByTestId('btnViewWallet');
  expect(accountOf(people.unlinked)).toMatchObject({
    loyalty: { state: 'LINKED' },
    wallet: { state: 'active' },
  });
  expect(calls(isHybris ? /loyalty\/claim$/ : /member\/claim$/)).toBe(1);
});

test('a link whose answer was lost counts as done', async () => {
  await openFor(people.unlinked);
  const path = isHybris ? '/loyalty/claim' : '/member/claim';
  await screen.findByTestId('btnLinkAndActivate');
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
  await press('btnLinkAndActivate');
  if (!isHybris) await enterSentCode();
  await screen.findByTestId('btnViewWallet');
});

test.runIf(!isHybris)('the member’s code is asked for though the answer to the link was lost', async () => {
  await openFor(people.unlinked);
  await screen.findByTestId('btnLinkAndActivate');
  sandbox.shared.faults.push({ path: '/member/link', times: 1, delay: 0, failure: 'lost' });
  await press('btnLinkAndActivate');
  await enterSentCode();
  await screen.findByTestId('btnViewWallet');
});

test.runIf(!isHybris)('no second code is asked for when the link has sent one', async () => {
  await openFor(people.unlinked);
  await screen.findByTestId('btnLinkAndActivate');
  reword('"AUTHORIZATION_PENDING"', '"VERIFICATION_PENDING"');
  await press('btnLinkAndActivate');
  await screen.findByTestId('txtCode1');
  expect(calls(/member\/otp$/)).toBe(0);
});

test.runIf(!isHybris)(
  'after a correct code, a failed link can be tried again without a new code',
  async () => {
    await openFor(people.unlinked);
    await screen.findByTestId('btnLinkAndActivate');
    await press('btnLinkAndActivate');
    sandbox.shared.faults.push({ path: '/otp/check', times: 1, delay: 0, failure: 'lost' });
    sandbox.shared.faults.push({ path: '/member/claim', times: 1, delay: 0, failure: 'error' });
    await enterSentCode();
    await screen.findByText('Something went wrong.');
    await press('btnIsSubmitButton');
    await screen.findByTestId('btnViewWallet');
  },
);

test.each([
  ['has failed', 'error', 'btnLinkAndActivate'],
  ['has worked', 'none', isHybris ? 'btnViewWallet' : 'txtCode1'],
] as const)(
  'a sheet that is reopened during a link shows the next step once that %s',
  async (_, failure, next) => {
    await openFor(people.unlinked);
    await screen.findByTestId('btnLinkAndActivate');
    const path = isHybris ? '/loyalty/claim' : '/member/link';
    const letThrough = holdBack(({ url }) => url.includes(path));
    await press('btnLinkAndActivate');
    await press('btnClose');
    await press('btnPromotionButton');
    await screen.findByTestId('btnLinkAndActivate');
    sandbox.shared.faults.push({ path, times: 1, delay: 0, failure });
    letThrough();
    await screen.findByTestId(next);
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  },
);

test('a shopper without a membership can create one with the account’s number', async () => {
  await openFor(people.newcomer);
  await screen.findByTestId('btnUseOwnNumber');
  await press('btnUseOwnNumber');
  await screen.findByTestId('btnViewWallet');
  await waitFor(() => expect(accountOf(people.newcomer).loyalty.state).toBe('LINKED'));
});

test.each([
  ['found', people.unlinked],
  ['locked', people.verificationLocked],
])('a new membership takes the place of a %s one only if the shopper has refused that', async (_, person) => {
  const { loyalty } = accountOf(person);
  const { cardNumber } = loyalty;
  const tellMembership = isHybris
    ? reword('"UNLINKED_ACCOUNT"', '"NO_ACCOUNT"')
    : answerWith('/loyalty/members', {}, 404);
  await openFor(person);
  await screen.findByTestId('btnUseOwnNumber');
  tellMembership();
  await press('btnUseOwnNumber');
  await screen.findByTestId('btnCreateInstead');
  expect(loyalty.cardNumber).toBe(cardNumber);
  await press('btnCreateInstead');
  await press('btnOwnNumber');
  await press('btnCreateNewAccount');
  await screen.findByTestId('btnViewWallet');
  expect(loyalty.cardNumber).not.toBe(cardNumber);
});

test('a wallet that opens some seconds after its membership can be viewed only then', async () => {
  await openFor(people.newcomer);
  await screen.findByTestId('btnUseOwnNumber');
  const open = isHybris
    ? answerWith('walletBalance', { isOvantiPay: false, totalCredit: { value: 0 } })
    : answerWith('/wallet', { message: 'user.wallet.not.exists' }, 404);
  await press('btnUseOwnNumber');
  const isDisabled = () => screen.getByTestId('btnViewWallet').getAttribute('aria-disabled');
  await screen.findByTestId('btnViewWallet');
  expect(isDisabled()).toBe('true');
  open();
  await waitFor(() => expect(isDisabled()).not.toBe('true'));
});

test('the sheet stays open while the membership is being created, although the page below changes', async () => {
  sandbox.shared.settingsOf('commerce').switches = { newMembership: 'after 60 s' };
  await openFor(people.newcomer);
  await screen.findByTestId('btnUseOwnNumber');
  await press('btnUseOwnNumber');
  await screen.findByTestId('walletInCreation');
  expect(screen.queryByTestId('btnViewWallet')).not.toBeNull();
});

test('a shopper without a number enters and verifies one first', async () => {
  await openFor(people.noMobile);
  await screen.findByTestId('txtWalletNumber');
  if (isHybris) {
    // Broadleaf does not check this before the code is sent.
    type('txtWalletNumber', accountOf(people.layla).mobile.number);
    await press('btnSendWalletCode');
    await screen.findByText(/^Another account has this number/);
    expect(screen.queryByTestId('txtCode1')).toBeNull();
  }
  const free = isHybris ? '501119988' : '51119988';
  type('txtWalletNumber', free);
  await press('btnSendWalletCode');
  await enterSentCode();
  await waitFor(() => expect(accountOf(people.noMobile).mobile.number).toContain(free));
  // The shopper is a member already, so the number found is their own.
  await screen.findByTestId('btnViewWallet');
});

test('another number gets the new membership at once', async () => {
  await openFor(people.newcomer);
  await screen.findByTestId('btnUseOtherNumber');
  await press('btnUseOtherNumber');
  const number = isHybris ? '501119988' : '51119988';
  type('txtWalletNumber', number);
  await press('btnSendWalletCode');
  await enterSentCode();
  await screen.findByTestId('btnViewWallet');
  expect(accountOf(people.newcomer)).toMatchObject({
    mobile: { number: expect.stringContaining(number) },
    loyalty: { state: 'LINKED' },
  });
});

test('an unverified number is verified first, and only then can a membership be created with it', async () => {
  const person = people.newcomer;
  accountOf(person).mobile.verified = false;
  await openFor(person);
  await screen.findByTestId('btnSendWalletCode');
  await press('btnSendWalletCode');
  await enterSentCode();
  await screen.findByTestId('btnUseOwnNumber');
  expect(accountOf(person).loyalty.state).toBe('UNLINKED');
  await press('btnUseOwnNumber');
  await screen.findByTestId('btnViewWallet');
  expect(accountOf(person)).toMatchObject({ mobile: { verified: true }, loyalty: { state: 'LINKED' } });
});

test('the membership of an unverified number is not looked up before it is verified', async () => {
  const person = people.unlinked;
  accountOf(person).mobile.verified = false;
  await openFor(person);
  await screen.findByTestId('btnSendWalletCode');
  expect(calls(isHybris ? /loyalty\/lookup$/ : /loyalty\/members$/)).toBe(0);
  await press('btnSendWalletCode');
  await enterSentCode();
  await screen.findByTestId('btnLinkAndActivate');
});

test('a membership that belongs to another account is explained, and not linked', async () => {
  await openFor(people.linkedElsewhere);
  await screen.findByTestId('btnTryAgain');
  expect(accountOf(people.linkedElsewhere).loyalty.state).toBe('UNLINKED');
});

test.each([
  ['', 'isOvantiPay'],
  [', though the balance doesn’t say that it is open', 'other'],
])('a membership created on another phone meanwhile leads straight to the wallet%s', async (_, flag) => {
  reword('"isOvantiPay"', `"${flag}"`);
  const { loyalty, wallet } = accountOf(people.newcomer);
  Object.assign(loyalty, { state: 'LINKED', lookup: 'LINKED_ACCOUNT' });
  wallet.state = 'active';
  await openFor(people.newcomer);
  await screen.findByTestId('btnViewWallet');
});

test('a member without a wallet is told to contact us, not that the wallet is active', async () => {
  await openFor(people.withoutWallet);
  await screen.findByTestId('btnContactUs');
  expect(screen.queryByTestId('btnViewWallet')).toBeNull();
});

test('whoever goes on with a basket or a return waits half a minute at most for the wallet', async () => {
  await phone.begin();
  vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
  });
  render(
    <Provider store={phone.store}>
      <OvantiPayCreationStatusModal isPending onClose={vi.fn()} />
    </Provider>,
  );
  const isDisabled = () => screen.getByTestId('btnGoOn').getAttribute('aria-disabled');
  expect(isDisabled()).toBe('true');
  act(() => vi.advanceTimersByTime(30_000));
  expect(isDisabled()).not.toBe('true');
});
