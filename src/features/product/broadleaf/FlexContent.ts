import { model, text } from '@/models/model';

/** The number under which the maker's service knows a product. */
export class FlexProduct extends model('FlexProduct', { product_id: text().required() }) {}

/** A page that the maker wrote about a product. */
export class FlexEvent extends model('FlexEvent', {
  event: text().required(),
  html: text().required(),
}) {}
