import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { PurchaseDetailsScreen } from '../screens/PurchaseDetailsScreen';
import { ReceiptService } from './ReceiptService';

test('a receipt that was left open shows again after another one was looked at', async () => {
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
  const [first, second] = (await ReceiptService.page(0, '')).items;
  const shows = ({ orderNumber }: typeof first) =>
    waitFor(() => expect(screen.getAllByTestId('orderNumber').at(-1)!.textContent).toContain(orderNumber));
  await renderScreen(PurchaseDetailsScreen, {
    store: phone.store,
    params: { orderNumber: first.orderNumber },
    others: { purchaseDetailsScreen: PurchaseDetailsScreen },
  });
  await shows(first);
  const { orderNumber } = second;
  act(() => NavigationService.navigationToScreen('purchaseDetailsScreen', { orderNumber }));
  await shows(second);
  act(() => NavigationService.goBack());
  await shows(first);
});
