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

test('an express day has its own charge, or the one given for all express days', () => {
  const price = (value: number) => ({ currencyIso: 'AED', value });
  const deliverySlots = [{ date: '2027-01-02', deliveryPriority: 'E' }, { date: '2027-01-03' }].map(
    (day) => ({
      ...day,
      slots: windows,
      deliveryCharges: price(49),
    }),
  );
  const chargesOf = (more: object) =>
    readModel(QrtDeliveryData, { deliverySlots: [{ deliverySlots }], ...more })
      .days.filter(({ isExpress }) => isExpress)
      .map(({ deliveryCharges }) => deliveryCharges?.value);
  expect(chargesOf({})).toEqual([49]);
  expect(chargesOf({ expressDeliveryCost: [{ key: 'PELLAN', value: price(99) }] })).toEqual([99]);
});

test('the first day is today in the shop, also on a phone that is a day ahead', () => {
  vi.setSystemTime('2026-11-11T15:00:00Z');
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-14 * 60);
  expect(readModel(DeliveryDays, {}).deliverySlots[0].day).toBe('2026-11-11');
});
