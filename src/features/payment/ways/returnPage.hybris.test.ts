import { expect, test } from 'vitest';
import { readOrder } from '@/features/orders/services/readOrder';
import { wayCodes } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { ordersNow, sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { CheckoutService } from '../checkout/CheckoutService';
import { type OpenPayment, readOrderOutcome } from '../order/orderOutcome';
import { PlaceOrderService } from '../order/PlaceOrderService';
import { returnPage } from './returnPage';

const { email, password } = shoppers.gold;

/** Pays by card and answers on the bank's page. The result reads the page that follows, in either of its forms. */
async function outcomeAfter(answer: string) {
  await phone.begin();
  phone.switchTo('secondForms', 'off');
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  // Among the elements, a single code doesn't look like a list.
  await CheckoutService.addCode('WELCOME10');
  const { ids, total, cards } = CheckoutService.read(phone.store.getState())!;
  const request = { ...ids, total, paymentMode: wayCodes.CREDIT_CARD };
  const outcome = await PlaceOrderService.place(request, { cvv: '121', card: cards[0] });
  const { url } = outcome as OpenPayment;
  const body = new URLSearchParams({ answer });
  const { headers } = await sandbox.fetch(new Request(url!, { method: 'POST', body, redirect: 'manual' }));
  return async (form: 'off' | 'on', pageAround?: RegExp) => {
    phone.switchTo('secondForms', form);
    const page = await sandbox.fetch(new Request(new URL(headers.get('location')!, url)));
    const markup = (await page.text()).replace(pageAround ?? '', '$1');
    return readOrderOutcome(returnPage.readRecord(markup));
  };
}

test.each(['off', 'on'] as const)('a refusal by the bank has its reason (second form: %s)', async (form) => {
  const readOutcome = await outcomeAfter('refuse');
  expect(await readOutcome(form)).toMatchObject({ kind: 'refused', code: 'checkout.card.3d.secure.error' });
});

test('an order that the bank has approved is read the same from JSON and from XML elements', async () => {
  const readOutcome = await outcomeAfter('approve');
  const [{ number, lines }] = ordersNow();
  const [asJson, asElements] = [await readOutcome('off'), await readOutcome('on')];
  expect([asJson.kind, asElements.kind]).toEqual(['placed', 'placed']);
  const onIPhone = await readOutcome('on', /^[\s\S]*<qRTCheckout[^>]*>([\s\S]*)<\/qRTCheckout>[\s\S]*$/i);
  expect(onIPhone).toEqual(asElements);
  // A new order may have no parcels yet.
  expect(readOrder(asElements.order!)).toEqual(readOrder({ ...asJson.order, consignments: [] }));
  expect(readOrder(asJson.order!)).toMatchObject({ code: number, entries: { length: lines.length } });
});
