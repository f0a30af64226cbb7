import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';
import { ordersNow, sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { PaymentScreen } from './PaymentScreen';

const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;

const press = (testId: string | RegExp) => fireEvent.click(screen.getAllByTestId(testId)[0]);

async function ready(): Promise<void> {
  await waitFor(() =>
    expect(screen.getByTestId('btnPlaceYourOrder').hasAttribute('aria-disabled')).toBe(false),
  );
  // What is drawn as a button takes presses a moment later.
  await act(async () => {});
}

afterEach(cleanup);
beforeEach(async () => {
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(shopper.email, shopper.password));
  await sendCartHome(shopper.email);
  await renderScreen(() => <output data-testid="basket" />, {
    store: phone.store,
    others: {
      [RouteNames.payment]: PaymentScreen,
      [RouteNames.orderConfirmation]: () => <output data-testid="confirmation" />,
    },
  });
  NavigationService.navigationToScreen(RouteNames.payment);
  await ready();
  press(/^mode_COD/);
  await ready();
});

test.each([
  ['goes back', NavigationService.goBack, () => NavigationService.navigationToScreen(RouteNames.payment)],
  ['chooses another way to pay', () => press(/^card_/), () => press(/^mode_COD/)],
])('who %s before the order is sent has ordered nothing, and can order later', async (_, turn, comeBack) => {
  const path = isHybris ? 'billingdetails' : '/cart/';
  sandbox.shared.faults.push({ path, times: 1, delay: 300, failure: 'none' });
  press('btnPlaceYourOrder');
  await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  turn();
  comeBack();
  await ready();
  expect(ordersNow()).toEqual([]);
  press('btnPlaceYourOrder');
  await screen.findByTestId('confirmation');
  expect(ordersNow()).toHaveLength(1);
});
