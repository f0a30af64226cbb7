import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { shoppers } from '@/testing/shoppers';
import { OrderDetailsScreen } from './OrderDetailsScreen';

test('an order that was left open shows again after another one was looked at', async () => {
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
  const [first, second] = [heldOrder(email, { standard: 1 }), heldOrder(email, { oneSize: 1 })];
  const shows = ({ number }: typeof first) =>
    waitFor(() => expect(screen.getAllByTestId('orderDetails').at(-1)!.textContent).toContain(number));
  await renderScreen(OrderDetailsScreen, {
    store: phone.store,
    params: { orderId: first.number },
    others: { [RouteNames.orderDetails]: OrderDetailsScreen },
  });
  await shows(first);
  act(() => NavigationService.navigationToScreen(RouteNames.orderDetails, { orderId: second.number }));
  await shows(second);
  act(() => NavigationService.goBack());
  await shows(first);
});
