import { expect, test } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { Consignment } from './Consignment';
import type { ShipmentKind } from './shipmentPlan';
import type { OrderShipment } from './shipmentsOfOrder';
import { separateCancelled, statusGroups } from './statusGroups';

const entry = (entryNumber: number, status = '') => readModel(CartLine, { entryNumber, status });
const shipment = (id: string, entries: CartLine[], kind: ShipmentKind = 'ordinary'): OrderShipment => ({
  kind,
  id,
  key: id,
  title: 'old',
  entries,
  consignment: readModel(Consignment, { code: id }),
});

test('cancelled articles are listed separately, and parcels are numbered without them, and without e-mails', async () => {
  await I18nService.init();
  const { live, cancelled } = separateCancelled([
    shipment('a', [entry(0), entry(1, 'C')]),
    shipment('b', [entry(2, 'C')]),
    shipment('c', [entry(3, 'R')]),
    shipment('d', [entry(4)], 'virtual'),
  ]);
  expect(live.map(({ id, title, entries }) => [id, title, entries.length])).toEqual([
    ['d', '', 1],
    ['a', 'Shipment 1 of 2', 1],
    ['c', 'Shipment 2 of 2', 1],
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
