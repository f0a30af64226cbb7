import { expect, test } from 'vitest';
import { Cart } from '@/features/cart/models/Cart.hybris';
import { I18nService } from '@/i18n/I18nService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { buildAmountRows } from './buildAmountRows';

test('only the charge for delivering large items shows the appointment', async () => {
  await I18nService.init();
  const money = (value: number) => ({ currencyIso: 'AED', value });
  const cost = (chargedConcept: string, value: number) => ({
    chargedConcept,
    deliveryType: '',
    deliveryCost: money(value),
  });
  const cart = ObjectMapper.deserialize(Cart, {
    subTotal: money(1500),
    deliveryCost: money(114),
    conceptSpecificCalculatedDeliveryCost: [cost('NON_RBD', 15), cost('VOLTARI', 99)],
  });
  const rows = buildAmountRows(cart, { appointment: 'Thu, 31st Dec, 10:00' });
  expect(rows.map(({ value, description }) => [value, description])).toEqual([
    ['AED 1,500', ''],
    ['AED 15', ''],
    ['AED 99', 'Thu, 31st Dec, 10:00'],
  ]);
});
