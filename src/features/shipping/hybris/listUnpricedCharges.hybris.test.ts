import { beforeAll, expect, test } from 'vitest';
import { Cart } from '@/features/cart/models/Cart.hybris';
import { I18nService } from '@/i18n/I18nService';
import { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { readModel } from '@/models/model';
import { Price } from '@/models/Price';
import type { DeliveryChoice } from '../models/deliveryChoice';
import { listUnpricedCharges } from './listUnpricedCharges';

beforeAll(() => I18nService.init());

const money = (value: number) => ({ currencyIso: 'AED', value });
const prices = {
  sameDayCost: readModel(Price, money(30)),
  days: [
    readModel(DeliveryDay, {
      date: '2026-12-31',
      deliveryPriority: 'E',
      deliveryCharges: money(149),
      slots: [{ startTime: '09:00', endTime: '13:00' }],
    }),
  ],
};
const express = { date: '2026-12-31', startTime: '09:00', endTime: '13:00', isExpress: true };
const largeItems = (deliveryType: string, cost: number) => ({
  conceptSpecificCalculatedDeliveryCost: [
    { chargedConcept: 'VOLTARI', deliveryType, deliveryCost: money(cost) },
  ],
});

test.each<[string, object, Partial<DeliveryChoice>, number[]]>([
  ['today', {}, { isSameDay: true }, [30]],
  [
    'today, which is in its price',
    { deliveryMode: { code: 'ae-sameday-shipping' } },
    { isSameDay: true },
    [],
  ],
  ['an express day', largeItems('', 99), { slots: { home: express } }, [50]],
  ['an express day, which is in its price', largeItems('ae-express', 149), { slots: { home: express } }, []],
  ['an express day without a time', largeItems('', 99), { slots: { home: { date: express.date } } }, []],
  ['a store', largeItems('', 99), { mode: 'store', slots: { home: express } }, []],
])('when the shopper has chosen %s, the cart’s total lacks %j', (_, cart, choice, amounts) => {
  const fullCart = readModel(Cart, { subTotal: money(900), deliveryCost: money(99), ...cart });
  const charges = listUnpricedCharges(fullCart, { mode: 'home', slots: {}, ...choice }, prices);
  expect(charges.map(({ amount }) => amount)).toEqual(amounts);
});
