import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { LocaleService } from '@/i18n/LocaleService';
import { askForPush } from '@/platform/PushPermission';
import { devicesOf } from '@/testing/messages';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import type { Confirmation } from '../Confirmation';
import { GuestAccount } from './GuestAccount';

test('whoever makes an account of an order gets its messages on this phone', async () => {
  await LocaleService.setLocale({ country: 'kw' });
  await phone.begin();
  configuration.use({ ...configuration.current(), shouldEnableGuestOtpVerificationOvantiFlow: false });
  sandbox.shared.settingsOf('phone').switches.push = 'yes';
  await askForPush();
  const order = { emailId: 'noor@shopper.example', deliveryAddress: { fullName: 'Noor Al Salem' } };
  const confirmation = { order } as Confirmation;
  await renderScreen(() => <GuestAccount {...confirmation} />, { store: phone.store });

  fireEvent.change(screen.getByTestId('txtEnterPassword'), { target: { value: 'Sandbox2024!' } });
  fireEvent.change(screen.getByTestId('txtMobileNumber'), { target: { value: '51112233' } });
  await act(async () => fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
  await vi.waitFor(() => {
    const [person] = sandbox.shared.rows('people');
    expect(devicesOf(sandbox.shared, String(person?.id)).size).toBe(1);
  }, 4000);
});
