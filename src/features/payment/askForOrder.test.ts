import { expect, test, vi } from 'vitest';
import { paymentModes } from '@/features/orders/waysToPay';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { LocaleService } from '@/i18n/LocaleService';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { ordersNow, sendCartHome } from '@/testing/checkout';
import { toldTo } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';
import { askForOrder } from './askForOrder';
import { till } from './till';

test('an order that is asked for again is reported once', async () => {
  const { country, email, password } = isHybris ? shoppers.gold : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
  await sendCartHome(email);
  await till.load();
  await till.choose({ mode: paymentModes.COD }, () => true);
  const { ids } = till.read(phone.store.getState())!;
  const wish = { ...ids, paymentMode: paymentModes.COD, subscribeNewsLetter: false, appliedVouchers: [] };
  expect(await askForOrder.place(wish, {})).toMatchObject({ kind: 'placed' });
  expect(await askForOrder.lookUp(wish)).toMatchObject({ kind: 'placed' });
  expect(ordersNow()).toHaveLength(1);

  const reports = () => toldTo('MoEngage').filter(({ facts }) => facts[0] === 'EVENT_PAYMENT_STATUS');
  await vi.waitFor(() => expect(reports()).toHaveLength(1));
  await pause(500);
  expect(reports()).toHaveLength(1);
});
