import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { chargedNow, sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { CheckoutService } from '../checkout/CheckoutService';
import type { TokenisedCard } from '../checkout/CheckoutServiceTypes';
import { PlaceOrderService } from '../order/PlaceOrderService';
import { cardGateway } from './cardGateway';

const { country, email, password } = shoppers.kuwaiti;
const CARD = {
  number: '5105105105105100',
  holder: 'S. O’Habib',
  month: '12',
  year: '31',
  // Typed wrong: the bank declines it.
  cvv: '122',
  isKept: true,
};

test('a card for the second gateway pays without a web page once its security code is right, and is saved if wanted', async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  sandbox.shared.settingsOf('broadleaf').switches.secondGateway = 'on';
  await CheckoutService.loadAndRepriceCheckout();
  const checkout = () => CheckoutService.read(StoreProviderService.getStore().getState())!;
  const { ids, total, cards } = checkout();

  await expect(
    cardGateway.requestTokenOrBuildPage({ ...CARD, number: '5105105105105101' }),
  ).rejects.toThrow();
  const { card, record } = (await cardGateway.requestTokenOrBuildPage(CARD)) as TokenisedCard;
  expect(JSON.stringify([card, record])).not.toContain(CARD.number);
  const pay = (cvv: string) =>
    PlaceOrderService.place(
      { ...ids, total, paymentMode: 'CREDIT_CARD' },
      { card, cvv, gatewayRecord: record },
    );
  expect((await pay(CARD.cvv)).kind).toBe('refused');
  expect([(await pay('120')).kind, chargedNow()]).toEqual(['placed', total]);

  await phone.read();
  await CheckoutService.loadAndRepriceCheckout();
  expect(checkout().cards).toHaveLength(cards.length + 1);
});
