import { flag, list, model, number, text } from '@/models/model';

/** Tells whether a nearby store can send a product or article at once. */
export class FfsLine extends model('FfsLine', {
  refId: text(),
  /** A product code or an article. */
  lineId: text(),
  availability: flag(),
  availableQty: number(1),
  formattedDeliveryDate: text().or('deliveryEstimateMessage'),
}) {}

export class FfsAnswer extends model('FfsAnswer', { lines: list(() => FfsLine) }) {}
