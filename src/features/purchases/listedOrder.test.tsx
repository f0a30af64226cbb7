import { screen, within } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { cast, shoppers } from '@/testing/shoppers';
import { OrderHistoryScreen } from './screens/OrderHistoryScreen';

test('in Arabic too, a delivered order is listed with its state, its day and the question how it was', async () => {
  const { email, password } = isHybris ? shoppers.regular : cast.kw.regular;
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw', language: 'ar' });
  await phone.begin();
  await AuthService.enter(await AuthService.password(email, password));
  await renderScreen(OrderHistoryScreen, { store: phone.store });
  await vi.waitFor(() => {
    const [group] = screen.getAllByTestId('group-delivered');
    expect(group.textContent).toContain(I18nService.t('common:deliveredOn'));
    const { getByTestId } = within(group);
    expect(getByTestId('lblOrderState').textContent).toBe(I18nService.t('myAccount:delivered'));
    expect(getByTestId('btnRateDelivery')).toBeTruthy();
  }, 8000);
}, 20_000);
