import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AreaSelectionActions } from '@/features/address/state/AreaSelectionActions';
import { cartCodes } from '@/features/cart/codes/cartCodes';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { special } from '@/testing/catalogue';
import { sendCartHome } from '@/testing/checkout';
import { delivery } from '@/testing/delivery';
import { dubai } from '@/testing/liveNearStore';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { BasketScreen } from '../screens/BasketScreen';

const decide = () => phone.store.dispatch(ExperimentActions.fetchHomeScreenAbTestData());

beforeEach(async () => {
  need('experiments');
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shoppers.gold.email, shoppers.gold.password));
});

test('everybody sees the amount missing for free delivery; an experiment adds a bar and the delivery charges', async () => {
  await renderScreen(BasketScreen, { store: phone.store });
  const words = await screen.findByText(/away from free delivery/);
  expect(screen.queryByTestId('btnDeliveryCharges')).toBeNull();
  decide();
  await screen.findByTestId('btnDeliveryCharges');
  expect(screen.getByTestId('freeDelivery').textContent).toContain('AED\u00a0150');

  sandbox.shared.settingsOf('monetate').switches.FREE_SHIPPING_AB_TESTING = 'hidden';
  decide();
  await waitFor(() => expect(screen.queryByTestId('btnDeliveryCharges')).toBeNull());
  expect(screen.getByTestId('freeDelivery').textContent).toBe(words.textContent);
});

test('a delivery charge that didn’t load is not called free', async () => {
  sandbox.shared.faults.push({ path: 'activedeliveryzones', times: 99, delay: 0, failure: 'error' });
  await renderScreen(BasketScreen, { store: phone.store });
  decide();
  fireEvent.click(await screen.findByTestId('btnDeliveryCharges'));
  const charges = await screen.findByTestId('deliveryCharges');
  expect(charges.textContent).toContain('away from free delivery');
  expect(charges.textContent).not.toContain('Free');
});

test('free delivery has a row in the summary only while the experiment shows the delivery charges', async () => {
  for (const code of ['FREESHIP', 'FREEFURNITURE']) await cartCodes.addCode(code);
  await renderScreen(BasketScreen, { store: phone.store });
  const titles = () => screen.getAllByTestId('txtTitle').map(({ textContent }) => textContent);
  await screen.findByTestId('orderSummary');
  expect(titles()).not.toContain('Delivery');
  decide();
  await waitFor(() => expect(titles()).toContain('Delivery'));
});

test('the charge for same-day delivery is named, because the usual one may be free', async () => {
  await sendCartHome(shoppers.gold.email);
  phone.storedCart(shoppers.gold.email).isSameDay = true;
  await phone.read();
  await renderScreen(BasketScreen, { store: phone.store });
  const summary = await screen.findByTestId('orderSummary');
  expect(summary.textContent).toContain('Same-day delivery');
});

test('the amount from which furniture is delivered free depends on the chosen zone', async () => {
  need('zones');
  const answer = sandbox.fetch;
  vi.spyOn(sandbox, 'fetch').mockImplementation(async (request) =>
    request.url.includes('activedeliveryzones')
      ? Response.json([
          { zone: 'Z1', gdmsFreeDeliveryThreshold: 100_000 },
          { zone: 'Z2', gdmsFreeDeliveryThreshold: 200_000 },
        ])
      : answer(request),
  );
  phone.store.dispatch(AreaSelectionActions.areaChosen({ ...dubai, code: delivery.area('ae', 'Z2').code }));
  await phone.settled(phone.add(phone.skuOf(special.largeItem)));
  await renderScreen(BasketScreen, { store: phone.store });
  decide();
  await waitFor(() => expect(screen.getByTestId('freeDelivery').textContent).toContain('200,000'));
});
