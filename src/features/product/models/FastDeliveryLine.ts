import { flag, list, model, number, text } from '@/models/model';

/** Articles to ask about: a product's sizes or colours, or the lines of a basket. */
export interface AskedArticles {
  /** The product's code. */
  refId: string;
  codes: readonly string[];
}

/** Tells whether a product or article has fast delivery: a nearby store sends it within hours. */
export class FastDeliveryLine extends model('FastDeliveryLine', {
  refId: text(),
  /** A product code or an article. */
  lineId: text(),
  availability: flag(),
  availableQty: number(1),
  formattedDeliveryDate: text().or('deliveryEstimateMessage'),
}) {}

export class FastDeliveryAnswer extends model('FastDeliveryAnswer', {
  lines: list(() => FastDeliveryLine),
}) {}
