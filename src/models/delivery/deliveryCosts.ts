import { model, one, text } from '../model';
import { Price } from '../Price';
import { DeliveryDay } from './DeliveryDay';

/** The day that a shopper reserved for a concept's large items, with its window. */
export class ReservedSlot extends model('ReservedSlot', {
  key: text(),
  value: one(() => DeliveryDay).orNothing(),
}) {}

/** Named by a concept's code, or by a key of its own. */
export class DeliveryCost extends model('DeliveryCost', {
  key: text(),
  value: one(() => Price).orNothing(),
}) {}
