import { CMSProductRail } from '@/models/CMSProductRail';
import { list, model, number } from '@/models/model';

/** The products that the back end has seen a shopper look at. */
export class RecentlyViewed extends model('RecentlyViewed', {
  currentPage: number().required(),
  totalPageCount: number().required(),
  totalProductCount: number().required(),
  products: list(() => CMSProductRail).required(),
}) {}
