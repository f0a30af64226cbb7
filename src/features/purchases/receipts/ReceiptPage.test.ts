import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { PurchaseDetailsScreen } from '../screens/PurchaseDetailsScreen';
import { ReceiptService } from './ReceiptService';

test('a link shows its receipt or an error, and going back shows the former receipt', async () => {
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const [first, second] = (await ReceiptService.getPage(0, '')).items;
  const shows = ({ orderNumber }: typeof first) =>
    waitFor(() => expect(screen.getAllByTestId('orderNumber').at(-1)!.textContent).toContain(orderNumber));
  await renderScreen(PurchaseDetailsScreen, {
    store: phone.store,
    params: { orderNumber: first.orderNumber },
    others: { purchaseDetailsScreen: PurchaseDetailsScreen },
  });
  await shows(first);
  const follow = (orderNumber: string) =>
    act(() => NavigationService.navigationToScreen('purchaseDetailsScreen', { orderNumber }));
  follow(second.orderNumber);
  await shows(second);
  follow('0');
  await screen.findByText(I18nService.t('myAccount:receiptGone'));
  act(() => NavigationService.goBack());
  await shows(first);
});
