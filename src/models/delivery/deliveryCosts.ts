import { flag, model, one, text } from '../model';
import { Price } from '../Price';
import { DeliverySlot } from './DeliverySlot';

/** What one concept's delivery costs. */
export class SlotDeliveryCost extends model('SlotDeliveryCost', {
  chargedConcept: text(),
  deliveryCost: one(() => Price).withSetter(),
  deliveryType: text().withSetter(),
}) {}

/** That, with the window that is reserved for it. */
export class SlotCostData extends model('SlotCostData', {
  concept: text(),
  deliveryCost: one(() => SlotDeliveryCost).withSetter(),
  reservedSlot: one(() => DeliverySlot).orNothing(),
}) {}

/** The day that a shopper reserved for a concept's large items, with its window. */
export class ReservedSlot extends model(
  'ReservedSlot',
  { key: text(), value: one(() => DeliverySlot).orNothing() },
  ['key', 'value'],
) {}

/** Named by a concept's code, or by a key of its own. */
export class DeliveryCost extends model('DeliveryCost', {
  key: text(),
  value: one(() => Price).orNothing(),
}) {}

export class DeliveryEnabled extends model('DeliveryEnabled', {
  key: text().required(),
  value: flag().required(),
}) {}
