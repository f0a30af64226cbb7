import { expect, test } from 'vitest';
import { Address } from '@/models/Address';
import { DeliveryDay } from '@/models/delivery/DeliveryDay';
import { readModel } from '@/models/model';
import { type ChosenSlot, findDeliveryProblem } from './deliveryChoice';

const days = [
  readModel(DeliveryDay, { date: '2026-12-27', slots: [] }),
  readModel(DeliveryDay, {
    date: '2026-12-28',
    slots: [{ id: 'late', startTime: '17:00', endTime: '21:00' }],
  }),
  readModel(DeliveryDay, {
    date: '2026-12-29',
    slots: [{ startTime: '17:00', endTime: '21:00' }],
  }),
];
const address = readModel(Address, { id: '7', phone: '+971501112233', regionAreaCode: 'DXB01' });

test.each<[string, ChosenSlot | undefined, ReturnType<typeof findDeliveryProblem>]>([
  ['nothing', undefined, 'checkOut:selectDeliveryDate'],
  ['a day', { date: '2026-12-28' }, 'checkOut:selectDeliveryTime'],
  ['a day and a time', { date: '2026-12-28', id: 'late' }, undefined],
  ['a time without an id', { date: '2026-12-29', id: '', startTime: '17:00', endTime: '21:00' }, undefined],
  [
    'a time without an id that is taken',
    { date: '2026-12-29', id: '', startTime: '09:00', endTime: '13:00' },
    'checkOut:selectDeliveryTime',
  ],
  ['a day without times left', { date: '2026-12-27' }, 'checkOut:selectDeliveryDate'],
  ['a day that has passed since', { date: '2026-12-20', id: 'late' }, 'checkOut:selectDeliveryDate'],
  ['a time that others have taken', { date: '2026-12-28', id: 'early' }, 'checkOut:selectDeliveryTime'],
])('when the shopper has chosen %s for large items, going on answers $2', (_, slot, answer) => {
  const choice = { mode: 'home', address, slots: { home: slot } } as const;
  const terms = { stores: [], days, unserviceable: [] };
  expect(findDeliveryProblem(choice, { ...terms, needsSlot: true })).toBe(answer);
  expect(findDeliveryProblem(choice, { ...terms, needsSlot: false })).toBeUndefined();
});

test.each([
  [{ regionAreaCode: 'DXB01' }, 'checkOut:addressWithoutNumber'],
  [{ phone: '+971501112233' }, 'common:validationFulfillmentError'],
])('an address with no more than %j can’t be delivered to, whatever the shop says', (fields, answer) => {
  const choice = { mode: 'home', address: readModel(Address, { id: '7', ...fields }), slots: {} } as const;
  const terms = { stores: [], days, unserviceable: [], needsSlot: true };
  expect(findDeliveryProblem(choice, terms)).toBe(answer);
});
