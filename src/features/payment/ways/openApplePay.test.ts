import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { wayCodes } from '@/features/orders/waysToPay';
import { LocaleService } from '@/i18n/LocaleService';
import { ApplePay } from '@/platform/ApplePay';
import { isHybris } from '@/root';
import { cashOrder, chargedNow, giftCardsOf } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { roundAmount } from '@/utils/money';
import { charity } from '../charity/charity';
import { CheckoutService } from '../checkout/CheckoutService';
import { PlaceOrderService } from '../order/PlaceOrderService';
import { openApplePay } from './openApplePay';

test('the rows of the phone’s payment sheet add up to its total, and that is charged', async () => {
  const request = await cashOrder();
  const wayCode = wayCodes.APPLEPAY;
  const checkout = () => CheckoutService.read(phone.store.getState())!;
  await CheckoutService.sendWayAndReprice({ wayCode }, () => true);
  await CheckoutService.addCode('WELCOME10');
  const { number, pin } = giftCardsOf(LocaleService.current().country).find(({ left }) => left > 0)!;
  await CheckoutService.addGiftCard(number, pin);
  await CheckoutService.setWalletUsed(true);
  await CheckoutService.payWithPoints(isHybris ? 200 : 20);
  const partner = await charity?.loadPartner();
  if (charity && partner) await charity.setDonation(partner, partner.prices[0].value);
  const sheet = vi.spyOn(ApplePay, 'pay');
  const applePay = await openApplePay(checkout());
  const amounts = sheet.mock.calls[0][0].paymentSummaryItems.map(({ amount }) => Number(amount));
  const total = amounts.pop();
  expect(roundAmount(amounts.reduce((sum, amount) => sum + amount, 0))).toBe(total);
  await PlaceOrderService.place({ ...request, paymentMode: wayCode }, { applePay });
  expect(chargedNow()).toBe(total);
});

test.each(
  isHybris
    ? [
        ['ae', false, 'merchant.com.varnelgroup'],
        ['kw', false, 'merchant.com.varnelgroup.knet'],
      ]
    : ([
        ['kw', false, 'merchant.com.varnelgroup'],
        ['kw', true, 'merchant.com.varnelgroup.cko'],
      ] as const),
)(
  'in %s (second gateway: %s), the payment sheet is opened for %s',
  async (country, isSecondGateway, merchant) => {
    await LocaleService.setLocale({ country: country as 'ae' });
    vi.spyOn(ConfigHelper, 'isApplePayViaKnetEnabled').mockReturnValue(true);
    const sheet = vi.spyOn(ApplePay, 'pay').mockRejectedValue(new Error('617'));
    await openApplePay({ rows: [], total: 12, isSecondGateway } as never);
    expect(sheet).toHaveBeenLastCalledWith(expect.objectContaining({ merchantIdentifier: merchant }));
  },
);
