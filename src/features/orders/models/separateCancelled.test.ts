import { expect, test } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { readModel } from '@/models/model';
import { Consignment } from './Consignment';
import type { OrderShipment } from './shipmentsOfOrder';
import { separateCancelled, statusGroups } from './statusGroups';

const entry = (entryNumber: number, status = '') => readModel(CartLine, { entryNumber, status });
const shipment = (id: string, entries: CartLine[]): OrderShipment => ({
  kind: 'ordinary',
  id,
  key: id,
  number: 1,
  of: 3,
  title: 'old',
  entries,
  consignment: readModel(Consignment, { code: id }),
});

test('cancelled articles are listed separately, and parcels are numbered without them', () => {
  const { live, cancelled } = separateCancelled([
    shipment('a', [entry(0), entry(1, 'C')]),
    shipment('b', [entry(2, 'C')]),
    shipment('c', [entry(3, 'R')]),
  ]);
  expect(live.map(({ id, number, of, entries }) => [id, number, of, entries.length])).toEqual([
    ['a', 1, 2, 1],
    ['c', 2, 2, 1],
  ]);
  expect(cancelled.map(({ entryNumber }) => entryNumber)).toEqual([1, 2]);
});

test('a parcel has no number beside goods that were cancelled', () => {
  const groups = statusGroups([shipment('a', [entry(0)]), shipment('b', [entry(1, 'C')])]);
  expect(groups.map(({ state, shipment: { title } }) => [state, title])).toEqual([
    ['placed', ''],
    ['cancelled', ''],
  ]);
});
