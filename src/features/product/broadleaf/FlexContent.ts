import { model, text } from '@/models/model';

/** The product's id at the manufacturer's service. */
export class FlexProduct extends model('FlexProduct', { product_id: text().required() }) {}

/** The manufacturer's page about a product. */
export class FlexEvent extends model('FlexEvent', {
  event: text().required(),
  html: text().required(),
}) {}
