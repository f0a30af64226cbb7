import { expect, test } from 'vitest';
import { paymentModes } from '@/features/orders/payment/paymentModes';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { giftCardsOf, sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { till } from './till';

const { email, password, country } = shoppers.gold;
const { number, pin } = giftCardsOf(country).find(({ left }) => left > 0)!;

test.each([
  [paymentModes.CREDIT_CARD, 2],
  [paymentModes.COD, 0],
])('a code and a gift card have the price for %s worked out anew %i times', async (mode, times) => {
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
  await sendCartHome(email);
  await till.load();
  const card = till.read(phone.store.getState())!.cards.find(({ isExpired }) => !isExpired);
  await till.choose({ mode, card }, () => true);
  const told = () => sandbox.shared.requests.filter(({ path }) => path.endsWith('/paymode')).length;
  const before = told();
  await till.addCode('WELCOME10');
  await till.addGiftCard(number, pin);
  expect(told() - before).toBe(times);
});
