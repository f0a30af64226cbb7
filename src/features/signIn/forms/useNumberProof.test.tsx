import { act } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import type { CodeResult } from '@/features/session/services/AuthGatewayTypes';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/testing/render';
import { OtpStatus } from '@/utils/AppConstants';
import { useNumberProof } from './useNumberProof';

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
  vi.spyOn(AuthGateway, 'sendCode').mockImplementation(answer);
  const sent = verify('501112233');
  await act(async () => {
    NavigationService.navigation?.navigate('other' as never);
    await sent;
  });
  expect(NavigationService.getCurrentScreen()).toBe('other');
  expect(alert).not.toHaveBeenCalled();
});
