import { heldClient } from './heldClient';

interface Options {
  params?: { offset?: number; forward?: boolean; size?: number };
  headers?: Record<string, string>;
}

export interface BLRating {
  id: string;
  productId: string;
  /** 1 to 5. */
  rating: number;
  title: string;
  reviewText: string;
  nickName: string;
  createdOn: string;
}

export interface BLRatingSummary {
  averageRating: number;
  totalRatings: number;
  /** Ratings by number of stars. */
  ratingCounts: Record<string, number>;
}

interface Page<Item> {
  content: Item[];
}

const ofProduct = (productId: string) => `api/ratings/products/${encodeURIComponent(productId)}`;

export const BLRatingsClient = heldClient({
  timeout: 'ratings',
  operations: (client) => ({
    listRatingsByProductId: (productId: string, { params, headers }: Options = {}) =>
      client.get<Page<BLRating>>(`${ofProduct(productId)}/ratings`, params, { headers }),
    getRatingSummaryByProductId: (productId: string, { headers }: Options = {}) =>
      client.get<BLRatingSummary>(`${ofProduct(productId)}/summary`, undefined, {
        headers,
      }),
  }),
});
