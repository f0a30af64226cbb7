import { list, model } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';

/** The products that the back end has seen a shopper look at. */
export class RecentlyViewed extends model('RecentlyViewed', {
  products: list(() => RailProduct).required(),
}) {}
