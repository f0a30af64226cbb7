import { CMSProductRail } from '@/models/CMSProductRail';
import { list, model } from '@/models/model';

/** The products that the back end has seen a shopper look at. */
export class RecentlyViewed extends model('RecentlyViewed', {
  products: list(() => CMSProductRail).required(),
}) {}
