import { expect, test } from 'vitest';
import { Cart } from '@/features/cart/models/Cart.hybris';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { buildAmountRows } from './buildAmountRows';

const money = (value: number) => ({ currencyIso: 'AED', value });
const cost = (chargedConcept: string, value: number) => ({
  chargedConcept,
  deliveryType: '',
  deliveryCost: money(value),
});

test('only the charge for delivering large items shows the appointment', async () => {
  await I18nService.init();
  const cart = readModel(Cart, {
    subTotal: money(1500),
    deliveryCost: money(114),
    conceptSpecificCalculatedDeliveryCost: [cost('NON_RBD', 15), cost('VOLTARI', 99)],
  });
  const rows = buildAmountRows(cart, { appointment: 'Thu, 31st Dec, 10:00' });
  expect(rows.map(({ amount, description }) => [amount, description || ''])).toEqual([
    [1500, ''],
    [15, ''],
    [99, 'Thu, 31st Dec, 10:00'],
  ]);
});

test('goods of one vendor show the vendor’s day, which does not depend on the hour of the order', async () => {
  await I18nService.init();
  const product = { vendor: { code: 'V1', type: 'DROPSHIP' } };
  const cart = readModel(Cart, {
    entries: [{ product, estimatedDelivery: 'Delivery in 5 days' }],
    deliveryEstimateData: { deliveryEstimateMessage: 'Delivery in 2 days', remainingCutoffTimeInMinutes: 90 },
    deliveryCost: money(15),
    conceptSpecificCalculatedDeliveryCost: [cost('NON_RBD', 15)],
  });
  expect(buildAmountRows(cart, {}).at(-1)?.description).toBe('Delivery in 5 days');
});
