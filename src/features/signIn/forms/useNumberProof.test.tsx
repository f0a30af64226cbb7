/*
 * Tiny components render useNumberProof and hand its functions out through module variables, so
 * that a test can start a verification from outside. The page for the code only keeps its route
 * params, and the test itself calls mobileVerifiedCallback at the moment it chooses. The sandbox
 * answers the requests and can be told to refuse them or to fail. Each test has to render first
 * and read these variables afterwards, because each render replaces them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { configuration } from '@/config/configuration';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { renderScreen, useTestParams } from '@/testing/render';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { ProvedNumberField } from './ProvedNumberField';
import { useNumberProof } from './useNumberProof';
import { useSignUpForm } from './useSignUpForm';

const { t } = I18nService;

/**
 * Replaced at each render of Form or SignUp, so a test calls the function of the latest render.
 */
let verify: (mobileNumber: string) => Promise<void>;
function Form() {
  verify = useNumberProof('SIGN_UP_GUEST').verify;
  return null;
}
const Other = () => null;

afterEach(() => {
  vi.restoreAllMocks();
});

test.each<[string, prepare: () => unknown]>([
  ['arrives', () => {}],
  [
    'is refused',
    () => Object.assign(sandbox.shared.settingsOf('commerce').switches, { codes: 'are used up' }),
  ],
  ['fails', () => sandbox.shared.faults.push({ path: '', times: Infinity, delay: 0, failure: 'error' })],
])('whoever has left the form is not called back when the code %s', async (_, prepare) => {
  // Has to come before the verification, whose request is meant to meet the switch or the fault.
  prepare();
  const alert = vi.spyOn(AlertHelper, 'showAlert');
  await renderScreen(Form, { others: { other: Other, authStack: Other } });
  // Not awaited here: the answer may come only after the navigation below has taken the focus from
  // the form.
  const verification = verify('501112233');
  await act(async () => {
    NavigationService.navigation?.navigate('other' as never);
    await verification;
  });
  // Without the focus checks in the hook, a code that was sent would open 'authStack', and the
  // other two cases would show an alert.
  expect(NavigationService.getCurrentScreen()).toBe('other');
  expect(alert).not.toHaveBeenCalled();
});

/**
 * Kept after the page is closed, which lets a test deliver the answer to a code late.
 */
let codePage: { mobileVerifiedCallback?: (verified: object) => void } | undefined;
function CodePage() {
  codePage = useTestParams<{ params: typeof codePage }>().params;
  return null;
}

const handlers = { onSubmitSuccess: () => {}, onSubmitFailure: () => {} };
/**
 * Leaves out the mobile number, which stays empty until a test types it or the proof brings it.
 */
const knownValues = {
  fullName: 'Nora Saad',
  login: 'nora@shopper.example',
  password: 'Sandbox2024',
  dataProcessingConsent: true,
};
let submit: () => unknown;
function SignUp({ isVerifiedByOrder = false }) {
  // One result serves both the form and the number field. With two calls of the hook, the form
  // would not learn of a proof that the field has started.
  const number = useNumberProof('SIGN_UP_GUEST', isVerifiedByOrder);
  verify = number.verify;
  const { form } = useSignUpForm({ isFromBasket: false, knownValues, number, ...handlers });
  submit = form.handleSubmit;
  return <ProvedNumberField formProps={form} isProofNeeded number={number} />;
}

test('the form holds the proved number, whichever one was typed before', async () => {
  await renderScreen(SignUp, { others: { authStack: CodePage } });
  const field = () => screen.getByTestId('txtMobileNumber') as HTMLInputElement;
  const pressButton = () => act(async () => fireEvent.click(screen.getByRole('button', { hidden: true })));

  // The second pass proves the same number as the first. The form has to take it over again, which
  // works because the effect in useSignUpForm depends on the proof object and not on the text of
  // the number.
  for (const typed of ['501112233', '502223344']) {
    fireEvent.change(field(), { target: { value: typed } });
    await pressButton();
    await waitFor(() => expect(NavigationService.getCurrentScreen()).toBe('authStack'));
    await act(async () => NavigationService.goBack());
    fireEvent.change(field(), { target: { value: '503334455' } });
    // The answer about the first number comes late.
    await act(async () => codePage?.mobileVerifiedCallback?.({ mobileNumber: '501112233', otp: '12345' }));
    expect(field().value).toBe('501112233');
    // The number is proved now, so this press opens it for editing and empties the proof for the
    // next pass.
    await pressButton();
  }
});

test.each([0, 1])(
  'a membership without a name can be linked, also after %i failed look-ups',
  async (times) => {
    // With this switch off, findOpenMembership gives undefined before it looks at anything.
    configuration.use({ ...configuration.current(), shouldEnableGuestOtpVerificationOvantiFlow: true });
    const alert = vi.spyOn(AlertHelper, 'showAlert').mockReturnValue();
    // Takes the name out of the looked-up member, while the callback below gives an empty one.
    // Both have to lead to the general word for a member.
    reword('"displayName"', '"other"');
    // One fault is used up by the first look-up, and the second try finds the member. Hybris makes
    // no look-up here, since it reads the membership from the callback.
    if (times > 0)
      sandbox.shared.faults.push({ path: '/loyalty/members', times, delay: 0, failure: 'error' });
    await renderScreen(SignUp, { others: { authStack: CodePage } });
    const { number: mobileNumber } = shoppers.unlinked.mobile;
    await act(() => verify(mobileNumber));
    // An empty name is not undefined, so on Hybris it still counts as a membership that was found.
    await act(async () =>
      codePage?.mobileVerifiedCallback?.({ mobileNumber, otp: '12345', displayName: '' }),
    );
    await waitFor(() => expect(alert.mock.lastCall?.[1]).toContain(t('myAccount:ovantiMember')));
  },
);

test('a number that was confirmed with an order needs no other code, unless it is edited', async () => {
  await renderScreen(() => <SignUp isVerifiedByOrder />);
  const button = () => screen.getByRole('button', { hidden: true });
  expect(button().textContent).toBe(t('common:edit'));
  // The order only sets the first state of the proof. Editing replaces that state, and nothing
  // brings it back.
  await act(async () => void fireEvent.click(button()));
  expect(button().textContent).toBe(t('myAccount:authVerify'));
});

test('after a code that the registration refuses, the number can be confirmed again', async () => {
  // needsProof asks another rule on each back end, so the switches are set together.
  configuration.use({
    ...configuration.current(),
    isMobileVerificationEnabled: true,
    shouldEnableSignUpPhoneMandatoryVerificationFlow: true,
    shouldEnableGuestOtpVerificationOvantiFlow: true,
  });
  await renderScreen(SignUp, { others: { authStack: CodePage } });
  fireEvent.change(screen.getByTestId('txtMobileNumber'), { target: { value: '501112233' } });
  const button = () => screen.getByRole('button', { hidden: true });
  await act(async () => fireEvent.click(button()));
  await waitFor(() => expect(NavigationService.getCurrentScreen()).toBe('authStack'));
  // The code has expired since it was checked.
  await act(async () => codePage?.mobileVerifiedCallback?.({ mobileNumber: '501112233', otp: '12345' }));
  await act(async () => NavigationService.goBack());
  if (isHybris) {
    // A refusal about the password says nothing against the number, so the proof has to survive
    // it.
    const errors = [{ type: 'ValidationError', subject: 'password' }];
    const endRefusal = answerWith('subscribeNewsLetter', { errors }, 400);
    await act(async () => void submit());
    // The refusal may end only after the first registration has met it.
    await allQuiet();
    endRefusal();
  }
  expect(button().textContent).toBe(t('common:edit'));
  await act(async () => void submit());
  // The form has called edit, which empties the proof: the button offers to verify again, and the
  // schema reports the missing proof at the touched field.
  await waitFor(() => expect(button().textContent).toBe(t('myAccount:authVerify')));
  await screen.findByText(t('myAccount:verifyYourNumberError'));
});
