import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith, sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { accountOf, sentMessages, shoppers } from '@/testing/shoppers';
import { LoyaltyOtpScreen } from '../screens/LoyaltyOtpScreen';
import { LoyaltyScreen } from '../screens/LoyaltyScreen';
import { LoyaltyService } from '../services/LoyaltyService';
import { NumberKind } from '../services/LoyaltyServiceTypes';
import { LoyaltyActions } from '../state/LoyaltyActions';
import { LoyaltySelector } from '../state/LoyaltySelector';

const Claim = () => <Text testID="claim" />;
const Other = () => <Text testID="other" />;

async function openCodeStep(): Promise<void> {
  await renderScreen(LoyaltyOtpScreen, {
    store: phone.store,
    others: { loyaltyClaim: Claim, loyaltyError: Claim },
  });
  await screen.findByTestId('txtCode1');
}

async function signIn({ email, password }: typeof shoppers.layla): Promise<void> {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await new Promise((callback) => phone.store.dispatch(LoyaltyActions.getLoyalty({ callback })));
}

beforeEach(() => signIn(shoppers.authorising));

test('a code that could not be sent can be requested again at once', async () => {
  const path = isHybris ? '/loyalty/requestOTP' : '/member/otp';
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'error' });
  await openCodeStep();
  await waitFor(() => expect(screen.getByTestId('errCode').textContent).not.toBe(''));
  const before = sentMessages().length;
  await act(async () => void fireEvent.click(screen.getByTestId('btnResend')));
  await waitFor(() => expect(sentMessages().length).toBe(before + 1));
  await allQuiet();
});

test('a step that ends after the shopper has left the page does not open the next one', async () => {
  await signIn(shoppers.newcomer);
  await renderScreen(LoyaltyScreen, { store: phone.store, others: { loyaltyStack: Claim, home: Other } });
  fireEvent.change(await screen.findByTestId('txtLoyaltyMobileNumber'), {
    target: { value: accountOf(shoppers.unlinked).mobile.number },
  });
  const letThrough = holdBack(({ url }) => /linkLoyaltyAccount|member\/link/.test(url));
  await act(async () => void fireEvent.click(screen.getByTestId('btnLinkMembership')));
  act(() => NavigationService.navigationToScreen('home'));
  await screen.findByTestId('other');
  letThrough();
  await waitFor(() => expect(accountOf(shoppers.newcomer).loyalty.state).toBe('AUTHORIZATION_PENDING'));
  await allQuiet();
  expect(screen.queryByTestId('claim')).toBeNull();
});

test('a number that can’t be unlinked alerts nobody after the shopper has signed out', async () => {
  await openCodeStep();
  const showAlert = vi.spyOn(AlertHelper, 'showAlert');
  const letThrough = holdBack(({ url }) => /resetLoyaltyCard|member\/link/.test(url));
  await act(async () => void fireEvent.click(screen.getByTestId('btnTryAnother')));
  await act(() => AuthService.signOut());
  sandbox.shared.faults.push({
    path: isHybris ? '/resetLoyaltyCard' : '/member/link',
    times: 9,
    delay: 0,
    failure: 'error',
  });
  letThrough();
  await allQuiet();
  expect(showAlert).not.toHaveBeenCalled();
});

test.each(['lost', 'without content'])(
  'a correct code whose answer is %s leads to the next step',
  async (fault) => {
    await openCodeStep();
    await LoyaltyService.requestCode('SMS');
    const code = /\d+$/.exec(sentMessages().at(-1)?.text ?? '')?.[0] ?? '';
    const path = isHybris ? '/loyalty/verifyOTP' : '/otp/check';
    if (fault === 'lost') sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
    else answerWith(path, {}, 200, true);
    fireEvent.change(screen.getByTestId('txtCode1'), { target: { value: code } });
    await act(async () => void fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
    await screen.findByTestId('claim');
    expect(accountOf(shoppers.authorising).loyalty.state).toBe('VERIFICATION_COMPLETED');
  },
);

test('a right code leads to the next step though the record is still the one from before the link', async () => {
  await signIn(shoppers.newcomer);
  const link = await LoyaltyService.link(NumberKind.card, accountOf(shoppers.unlinked).loyalty.cardNumber);
  phone.store.dispatch(LoyaltyActions.saveLoyaltyToLink(link));
  await openCodeStep();
  await waitFor(() => expect(sentMessages().at(-1)?.text).toMatch(/\d+$/));
  const code = /\d+$/.exec(sentMessages().at(-1)?.text ?? '')?.[0] ?? '';
  answerWith(isHybris ? '/loyalty/verifyOTP' : '/otp/check', {}, 200, true);
  fireEvent.change(screen.getByTestId('txtCode1'), { target: { value: code } });
  await act(async () => void fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
  await screen.findByTestId('claim');
});

test('a code that could not be checked can be sent again', async () => {
  await openCodeStep();
  const path = isHybris ? '/loyalty/verifyOTP' : '/otp/check';
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'error' });
  await waitFor(() => expect(sentMessages().at(-1)?.text).toMatch(/\d+$/));
  const code = /\d+$/.exec(sentMessages().at(-1)?.text ?? '')?.[0] ?? '';
  fireEvent.change(screen.getByTestId('txtCode1'), { target: { value: code } });
  await act(async () => void fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
  await waitFor(() => expect(screen.getByTestId('errCode').textContent).not.toBe(''));
  await act(async () => void fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
  await screen.findByTestId('claim');
});

/** Lets the back end answer with today's member record from now on, whatever changes. */
async function keepRecordOld(): Promise<void> {
  const { fetch } = sandbox;
  let record: string;
  sandbox.fetch = async (request) => {
    if (request.method !== 'GET' || !/\/(loyalty|member)(\?|$)/.test(request.url)) return fetch(request);
    record ??= await (await fetch(request)).text();
    return new Response(record, { headers: { 'content-type': 'application/json' } });
  };
  await new Promise((callback) => phone.store.dispatch(LoyaltyActions.getLoyalty({ callback })));
}

test.each([
  ['found', 'UNLINKED', 'btnClaimFound', isHybris ? 'loyalty/claim' : '/claim-found'],
  ['verified', 'VERIFICATION_COMPLETED', 'btnClaim', isHybris ? '/claimLoyaltyAccount' : '/member/claim'],
] as const)(
  'a %s membership is shown as linked, though its record says so only later',
  async (_, state, button, path) => {
    accountOf(shoppers.unlinked).loyalty.state = state;
    await signIn(shoppers.unlinked);
    await keepRecordOld();
    answerWith(path, { linkingSuccessful: true }, 200, true);
    await renderScreen(LoyaltyScreen, { store: phone.store });
    await act(async () => void fireEvent.click(await screen.findByTestId(button)));
    await screen.findByTestId('memberCard');
    await allQuiet();
    expect(screen.queryByTestId(button)).toBeNull();
    expect(accountOf(shoppers.unlinked).loyalty.state).toBe('LINKED');
  },
);

test('a link leads to its code, which goes to the typed number, though the answer repeats neither', async () => {
  await signIn(shoppers.newcomer);
  await renderScreen(LoyaltyScreen, { store: phone.store, others: { loyaltyStack: Claim } });
  const { number } = accountOf(shoppers.unlinked).mobile;
  fireEvent.change(await screen.findByTestId('txtLoyaltyMobileNumber'), { target: { value: number } });
  answerWith(isHybris ? '/linkLoyaltyAccount' : '/member/link', { result: true }, 200, true);
  await act(async () => void fireEvent.click(screen.getByTestId('btnLinkMembership')));
  await screen.findByTestId('claim');
  expect(LoyaltySelector.loyaltyToLink(phone.store.getState())?.mobileNumber).toContain(number);
});

test('a claim that is refused because an earlier one has worked shows the member', async () => {
  accountOf(shoppers.unlinked).loyalty.state = 'VERIFICATION_COMPLETED';
  await signIn(shoppers.unlinked);
  await renderScreen(LoyaltyScreen, { store: phone.store });
  await screen.findByTestId('btnClaim');
  accountOf(shoppers.unlinked).loyalty.state = 'LINKED';
  answerWith(isHybris ? '/claimLoyaltyAccount' : '/member/claim', {
    error: { message: 'loyalty.exception.unknown' },
  });
  await act(async () => void fireEvent.click(screen.getByTestId('btnClaim')));
  await screen.findByTestId('memberCard');
});
