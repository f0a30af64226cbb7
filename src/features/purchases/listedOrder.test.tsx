import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Order } from '@/features/orders/models/Order';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { need, reword } from '@/testing/sandbox';
import { cast, shoppers } from '@/testing/shoppers';
import { OrderTitle } from './components/OrderHead';
import { OrderHistoryScreen } from './screens/OrderHistoryScreen';

test('in Arabic a delivered order is listed with its state, its day and the button to rate it', async () => {
  need('experiments');
  const { email, password } = isHybris ? shoppers.regular : cast.kw.regular;
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw', language: 'ar' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(OrderHistoryScreen, { store: phone.store });
  await vi.waitFor(() => {
    const [group] = screen.getAllByTestId('group-delivered');
    expect(group.textContent).toContain(I18nService.t('common:deliveredOn'));
    const { getByTestId } = within(group);
    expect(getByTestId('lblOrderState').textContent).toBe(I18nService.t('myAccount:delivered'));
    expect(getByTestId('btnRateDelivery')).toBeTruthy();
  });
});

/** Lets days pass while the app is in the background. */
function usePhoneClock() {
  const { now } = Date;
  let days = 0;
  vi.spyOn(Date, 'now').mockImplementation(() => now() + days * 24 * 3_600_000);
  onTestFinished(() => void vi.restoreAllMocks());
  return async function returnNextDay(): Promise<number> {
    days += 1;
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
    }
    return days;
  };
}

test('a list that was left open overnight tells what has arrived meanwhile', async () => {
  need('experiments');
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country, language: 'en' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const order = heldOrder(email, { standard: 1 });
  await renderScreen(OrderHistoryScreen, { store: phone.store });
  await screen.findByTestId(`order_${order.number}`);
  expect(screen.queryByTestId('group-delivered')).toBeNull();
  order.move('delivered');
  const returnNextDay = usePhoneClock();
  // The first answer may be from before.
  for (const _ of [1, 2]) {
    await returnNextDay();
    await allQuiet();
  }
  expect(screen.getByTestId('group-delivered')).toBeTruthy();
});

test('the list shows an order as it has read it, not as its page has shown it before', async () => {
  need('experiments');
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country, language: 'en' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { number: orderId, move } = heldOrder(email, { standard: 1 });
  await dispatchAndWait((callback) => OrderActions.getOrderDetails({ orderId, callback }));
  move('delivered');
  await renderScreen(OrderHistoryScreen, { store: phone.store });
  await screen.findByTestId('group-delivered');
});

test('a list that was left open overnight says "tomorrow" on the day before the delivery', async () => {
  need('experiments');
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country, language: 'en' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { number } = heldOrder(email, { standard: 1 });
  await renderScreen(OrderHistoryScreen, { store: phone.store });
  await screen.findByTestId(`order_${number}`);
  const returnNextDay = usePhoneClock();
  let days = 0;
  while (!screen.queryByText(new RegExp(I18nService.t('common:tomorrow'))) && days < 4)
    days = await returnNextDay();
  // The goods take two days or three.
  expect([1, 2]).toContain(days);
});

test('an order that is told without its articles has its state in the list, and answers to questions', async () => {
  need('experiments', 'helpTopics');
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country, language: 'en' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  heldOrder(email, { standard: 1 });
  reword(isHybris ? '"entries"' : '"orderItems"', '"other"');
  await renderScreen(OrderHistoryScreen, { store: phone.store });
  await screen.findByTestId('group-placed');
  if (isHybris) return;
  fireEvent.click(screen.getByTestId('btnNeedHelp'));
  await screen.findAllByTestId(/^question_/);
});

test('in Kuwait an order has the same day in the list and on its page, whatever the phone’s time zone', async () => {
  await LocaleService.setLocale({ country: 'kw', language: 'en' });
  const order = readModel(Order, { code: '7', created: '2026-12-27T23:00:00.000Z' });
  for (const hasTime of [false, true]) {
    const { container, unmount } = render(<OrderTitle order={order} hasTime={hasTime} />);
    expect(container.textContent).toContain('28 ');
    unmount();
  }
});

test.each([
  ['2026-12-27T09:30:00.000Z', true],
  [`${Date.parse('2026-12-27T09:30:00.000Z')}`, true],
  ['27 Dec 2026', false],
])('the page of an order placed at "%s" shows a time: %s', async (created, hasTime) => {
  await LocaleService.setLocale({ country: 'kw', language: 'en' });
  const { container } = render(<OrderTitle order={readModel(Order, { code: '7', created })} hasTime />);
  expect(/\d:\d/.test(container.textContent)).toBe(hasTime);
});
