import { beforeEach, expect, test } from 'vitest';
import { wayCodes } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { keptCards, ordersNow, sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { reword } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { CheckoutService } from '../checkout/CheckoutService';
import { PlaceOrderService } from '../order/PlaceOrderService';
import { cardGateway } from './cardGateway';

const { country, email, password } = shoppers.kuwaiti;
const CARD = {
  number: '5105105105105100',
  holder: 'S. O’Habib',
  month: '12',
  year: '31',
  cvv: '120',
  isKept: false,
};

beforeEach(async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
});

test.each([
  ['TOKENIZATION', 'card_security_code'],
  ['CREATE_TOKEN', 'merchant_extra3'],
])('with the command %s, the security code is sent in %s alone', async (command, expectedField) => {
  reword('"TOKENIZATION"', `"${command}"`);
  const page = String(await cardGateway.requestTokenOrBuildPage({ ...CARD, cvv: '987' }));
  const fields = [...page.matchAll(/name="(\w+)" value="([^"]*)"/g)];
  const hasCode = (value: string) =>
    value === '987' || Buffer.from(value, 'base64url').toString().includes('"987"');
  expect(fields.filter(([, , value]) => hasCode(value)).map(([, name]) => name)).toEqual([expectedField]);
});

test('the gateway’s form has its fourth extra field only if the shop fills it', async () => {
  for (const [value, count] of [
    ['"of the shop"', 1],
    ['""', 0],
    ['null', 0],
  ] as const) {
    const restore = reword('"merchant_extra1"', `"merchant_extra4":${value},"merchant_extra1"`);
    const page = await cardGateway.requestTokenOrBuildPage(CARD);
    restore();
    expect(String(page).split('name="merchant_extra4"')).toHaveLength(count + 1);
  }
});

test('a new card is read when the gateway names only its token, as a number', () => {
  const { card } = cardGateway.readTokenisedCard({ token_name: 4711 }, CARD);
  expect(card).toMatchObject({ id: '4711', bin: '510510', network: 'mastercard', year: '31', month: '12' });
});

test('a new card that the shop has saved at once pays like a saved one', async () => {
  const [{ token, bin, lastDigits }] = keptCards(email);
  const typedCard = { ...CARD, number: `${bin}000000${lastDigits}` };
  const { card, record } = cardGateway.readTokenisedCard({ id: token, displayAttributes: {} }, typedCard);
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.CREDIT_CARD, card }, () => true);
  const { ids, total } = CheckoutService.read(phone.store.getState())!;
  const request = { ...ids, total, paymentMode: wayCodes.CREDIT_CARD };
  await PlaceOrderService.place(request, { card, cvv: '120', gatewayRecord: record });
  expect(ordersNow()).toHaveLength(1);
});
