import { beforeAll, expect, test } from 'vitest';
import { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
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
  [
    'an express day, and no delivery has a price',
    { deliveryCost: money(0) },
    { slots: { home: express } },
    [149],
  ],
  ['a collection point', { deliveryCost: money(0) }, { mode: 'point', pointId: '1' }, [10]],
  [
    'a collection point, which is in its price',
    { deliveryCost: money(10) },
    { mode: 'point', pointId: '1' },
    [],
  ],
  [
    'a collection point, free from this amount',
    { subTotal: money(1000), deliveryCost: money(0) },
    { mode: 'point', pointId: '1' },
    [],
  ],
  ['a store', largeItems('', 99), { mode: 'store', slots: { home: express } }, []],
])('when the shopper has chosen %s, the cart’s total lacks %j', (_, cart, choice, amounts) => {
  const details = readModel(ShippingDetails, {
    cart: { subTotal: money(900), deliveryCost: money(99), ...cart },
    collectionPointPartnerDetails: { collectionDeliveryCost: money(10), freeDeliveryThreshold: money(1000) },
  });
  const charges = listUnpricedCharges(details, { mode: 'home', slots: {}, ...choice }, prices);
  expect(charges.map(({ amount }) => amount)).toEqual(amounts);
});
