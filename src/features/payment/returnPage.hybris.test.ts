import { expect, test } from 'vitest';
import { readOrder } from '@/features/orders/services/readOrder';
import { paymentModes } from '@/features/orders/waysToPay';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { ordersNow, sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { CheckoutGateway } from './CheckoutGateway';
import { OrderGateway } from './OrderGateway';
import { outcomeOf } from './orderOutcome';
import { returnPage } from './returnPage';

const { email, password } = shoppers.gold;

/** Pays by a card whose bank asks, and answers there. Returns the page to which the bank leads back. */
async function pageAfter(answer: string): Promise<string> {
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
  await sendCartHome(email);
  const { ids, total, cards } = CheckoutGateway.read(phone.store.getState())!;
  const wish = { ...ids, total, paymentMode: paymentModes.CREDIT_CARD };
  const { url } = await OrderGateway.place(wish, { cvv: '121', card: cards[0] });
  const body = new URLSearchParams({ answer });
  const { headers } = await sandbox.fetch(new Request(url!, { method: 'POST', body, redirect: 'manual' }));
  const back = await sandbox.fetch(new Request(new URL(headers.get('location')!, url)));
  return back.text();
}

test.each(['off', 'on'])('a bank’s refusal and its approval are read in either form (%s)', async (form) => {
  phone.switchTo('secondForms', form);
  expect(outcomeOf(returnPage.read(await pageAfter('refuse')))).toMatchObject({
    kind: 'refused',
    code: 'checkout.card.3d.secure.error',
  });
  const { kind, order } = outcomeOf(returnPage.read(await pageAfter('approve')));
  const [{ number, lines }] = ordersNow();
  expect(kind).toBe('placed');
  expect(readOrder(order!)).toMatchObject({ code: number, entries: { length: lines.length } });
});
