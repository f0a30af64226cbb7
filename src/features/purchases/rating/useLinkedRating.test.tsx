import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { heldOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { reconnect } from '@/testing/reconnect';
import { renderScreen } from '@/testing/render';
import { answerWith, sandbox } from '@/testing/sandbox';
import { cast, shoppers } from '@/testing/shoppers';
import { OrderHistoryScreen } from '../screens/OrderHistoryScreen';

const A_YEAR = 365 * 24 * 60 * 60 * 1000;

/** Signs in a shopper with an old delivered order, which the list doesn't show at first. */
async function findOldOrder() {
  const { email, password } = isHybris ? shoppers.regular : cast.kw.regular;
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  return heldOrders(email).find(
    ({ source, returns, parcels, placedAt }) =>
      source === (isHybris ? 'hybris' : 'broadleaf') &&
      returns.length === 0 &&
      parcels[0].by === 'courier' &&
      parcels[0].steps.at(-1)?.name === 'delivered' &&
      placedAt < Date.now() - A_YEAR,
  )!;
}

const openLinkTo = ({ number, parcels }: Awaited<ReturnType<typeof findOldOrder>>) =>
  renderScreen(OrderHistoryScreen, {
    store: phone.store,
    params: { orderId: number, fulfillmentId: parcels[0].id },
  });

test('a message opens the rating of a delivery once, even if the order is not listed yet', async () => {
  const order = await findOldOrder();
  await openLinkTo(order);
  const sheet = await screen.findByTestId('rateSheet');
  expect(screen.queryByTestId(`order_${order.number}`)).toBeNull();

  // A new sheet ignores presses beside it for a moment.
  await allQuiet(400);
  fireEvent.click(screen.getByTestId('backdrop'));
  for (let part = sheet.parentElement; part; part = part.parentElement) fireEvent.animationEnd(part);
  expect(screen.queryByTestId('rateSheet')).toBeNull();
  const countRequests = () =>
    sandbox.shared.requests.filter(({ path }) => path.includes(order.number)).length;
  expect(countRequests()).toBe(1);
  for (const tab of ['inStore', 'online']) fireEvent.click(screen.getByTestId(`${tab}Tab`));
  await screen.findAllByTestId(/^order_/);
  expect(countRequests()).toBe(1);
  expect(screen.queryByTestId('rateSheet')).toBeNull();
});

test('a rating that could not be loaded does not open later, when the shopper may be on another page', async () => {
  const order = await findOldOrder();
  const { fetch } = sandbox;
  answerWith(order.number, {}, 500);
  await openLinkTo(order);
  await screen.findAllByTestId(/^order_/);
  await allQuiet();
  sandbox.fetch = fetch;
  await act(async () => reconnect());
  await allQuiet();
  expect(screen.queryByTestId('rateSheet')).toBeNull();
});
