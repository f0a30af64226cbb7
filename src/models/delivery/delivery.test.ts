import { describe, expect, it, test, vi } from 'vitest';
import { readModel } from '../model';
import { DeliveryDays } from './DeliveryDays';
import { QrtDeliveryData } from './QrtDeliveryData';

vi.setSystemTime('2026-11-11T09:00:00Z');
const today = '2026-11-11';
const windows = [{ id: '1', startTime: '09:00', endTime: '13:00' }];
const daysOf = (json: object) => {
  const { deliverySlots } = readModel(DeliveryDays, json);
  return deliverySlots.map(({ day, slots }) => `${day === today ? 'today' : day} ${slots.length}`);
};

describe('days of a delivery', () => {
  it.each([
    ['no list gives today without time slots', {}, ['today 0']],
    ['an empty list stays empty', { deliverySlots: [] }, []],
    ['days without time slots stay', { deliverySlots: [{ date: '2027-01-02' }] }, ['2027-01-02 0']],
    [
      'days are sorted across the new year, in any date format',
      {
        deliverySlots: [
          { calenderDate: '01 Jan 2027', slots: windows },
          { date: '2026-12-31', slots: windows },
          { dateForApi: '02/01/2027', slots: windows },
        ],
      },
      ['today 0', '2026-12-31 1', '2027-01-01 1', '2027-01-02 1'],
    ],
    [
      'today with time slots is listed once',
      { deliverySlots: [{ date: today, slots: windows }] },
      ['today 1'],
    ],
  ])('%s', (_, json, days) => expect(daysOf(json)).toEqual(days));
});

const costs = (key: string, value: number) => [{ key, value: { currencyIso: 'AED', value } }];
test.each([
  ['their own prices', { deliveryCharges: { value: 49 } }, {}, [49, 49]],
  ['those of their kind', {}, {}, [149, 99]],
  [
    'the sum of both on express days, if the back end says so',
    {},
    { newExpressDeliveryCostFlag: [{ key: 'PELLAN', value: true }] },
    [248, 99],
  ],
  ['no price of another concept', {}, { normalDeliveryCost: costs('VOLTARI', 99) }, [149, undefined]],
])('the days for large items have %s', (_, ofDay, more, expected) => {
  const days = [{ date: '2027-01-02', deliveryPriority: 'E' }, { date: '2027-01-03' }];
  const deliverySlots = days.map((day) => ({ ...day, slots: windows, ...ofDay }));
  const data = readModel(QrtDeliveryData, {
    deliverySlots: [{ concept: 'PELLAN', deliverySlots }],
    expressDeliveryCost: costs('PELLAN', 149),
    normalDeliveryCost: costs('PELLAN', 99),
    ...more,
  });
  const daysWithTime = data.days.filter(({ slots }) => slots.length > 0);
  expect(daysWithTime.map(({ deliveryCharges }) => deliveryCharges?.value)).toEqual(expected);
});

test.each([
  ['is offered again', '2026-11-13', [today, '2026-11-12', '2026-11-13']],
  ['isn’t offered once its day is over', '2026-11-10', [today, '2026-11-12']],
])('the time that the cart has %s', (_, date, days) => {
  const data = readModel(QrtDeliveryData, {
    deliverySlots: [{ deliverySlots: [{ date: '2026-11-12', slots: windows }] }],
    customerReservedSlot: [{ value: { date, slot: windows[0] } }],
  });
  expect(data.days.map(({ day }) => day)).toEqual(days);
});

test('the first day is today in the shop, also on a phone that is a day ahead', () => {
  vi.setSystemTime('2026-11-11T15:00:00Z');
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-14 * 60);
  expect(readModel(DeliveryDays, {}).deliverySlots[0].day).toBe('2026-11-11');
});
