import { model, one } from '../model';
import { Price } from '../Price';
import { DeliveryDay } from './DeliveryDay';

/** The day that a shopper reserved for a concept's large items, with its window. */
export class ReservedSlot extends model('ReservedSlot', {
  value: one(() => DeliveryDay).orNothing(),
}) {}

/** The price of express delivery. */
export class DeliveryCost extends model('DeliveryCost', {
  value: one(() => Price).orNothing(),
}) {}
