import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeResult } from '@/features/session/services/AuthServiceTypes';
import { NavigationService } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useAppNavigation';
import { renderScreen } from '@/testing/render';
import { OtpStatus } from '@/utils/constants/account';
import { ProvedNumberField } from './ProvedNumberField';
import { useNumberProof } from './useNumberProof';
import { useSignUpForm } from './useSignUpForm';

let verify: (mobileNumber: string) => Promise<void>;
function Form() {
  verify = useNumberProof('SIGN_UP_GUEST').verify;
  return null;
}
const Other = () => null;

afterEach(() => {
  vi.restoreAllMocks();
});

test.each<[string, () => Promise<CodeResult>]>([
  ['arrives', () => Promise.resolve({ status: OtpStatus.OTP_SENT })],
  ['is refused', () => Promise.resolve({ status: OtpStatus.RESEND_LIMIT_EXCEEDED })],
  ['fails', () => Promise.reject(new Error('down'))],
])('whoever has left the form is not called back when the code %s', async (_, answer) => {
  const alert = vi.spyOn(AlertHelper, 'showAlert');
  await renderScreen(Form, { others: { other: Other, authStack: Other } });
  vi.spyOn(AuthService, 'sendCode').mockImplementation(answer);
  const sent = verify('501112233');
  await act(async () => {
    NavigationService.navigation?.navigate('other' as never);
    await sent;
  });
  expect(NavigationService.getCurrentScreen()).toBe('other');
  expect(alert).not.toHaveBeenCalled();
});

let codePage: { mobileVerifiedCallback?: (verified: object) => void } | undefined;
function CodePage() {
  codePage = useParams<{ params: typeof codePage }>().params;
  return null;
}

const handlers = { onSubmitSuccess: () => {}, onSubmitFailure: () => {} };
function SignUp() {
  const number = useNumberProof('SIGN_UP_GUEST');
  const { form } = useSignUpForm({ isFromBasket: false, known: {}, proof: number.proof, ...handlers });
  return <ProvedNumberField formProps={form} isProofNeeded number={number} />;
}

test('the form holds the proved number, whichever one was typed before', async () => {
  await renderScreen(SignUp, { others: { authStack: CodePage } });
  vi.spyOn(AuthService, 'sendCode').mockResolvedValue({ status: OtpStatus.OTP_SENT });
  const field = () => screen.getByTestId('txtMobileNumber') as HTMLInputElement;
  const pressButton = () => act(async () => fireEvent.click(screen.getByRole('button', { hidden: true })));

  for (const typed of ['501112233', '502223344']) {
    fireEvent.change(field(), { target: { value: typed } });
    await pressButton();
    await act(async () => NavigationService.goBack());
    fireEvent.change(field(), { target: { value: '503334455' } });
    // The answer about the first number comes late.
    await act(async () => codePage?.mobileVerifiedCallback?.({ mobileNumber: '501112233', otp: '12345' }));
    expect(field().value).toBe('501112233');
    await pressButton();
  }
});
