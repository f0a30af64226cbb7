import { warehouseCodes } from '../catalogue/places';
import type { List } from '../panel/List';
import { daysOf, fillSlot } from './slots';

/** Vans of the furniture fleet that are still free. */
export const slotList: List = {
  key: 'slots',
  title: 'Delivery of large items',
  rows: (world) =>
    warehouseCodes.flatMap((warehouse) =>
      daysOf(world, warehouse).flatMap(({ date, isExpress, slots }) =>
        slots.map(({ id, from, to }) => ({ id, date, from, to, express: isExpress })),
      ),
    ),
  buttons: { take: fillSlot },
};
