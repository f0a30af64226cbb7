import { model, one, text } from '../model';
import { Price } from '../Price';
import { DeliveryDay } from './DeliveryDay';

/** The day that a shopper reserved for a concept's large items, with its window. */
export class ReservedSlot extends model('ReservedSlot', {
  value: one(() => DeliveryDay).orNothing(),
}) {}

/** The price of ordinary or express days for one concept's large items. */
export class DeliveryCost extends model('DeliveryCost', {
  key: text(),
  value: one(() => Price).orNothing(),
}) {}
