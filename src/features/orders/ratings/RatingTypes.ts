import type { RatingReason } from './RatingRange';

/** The rated thing: one parcel, or the whole of an order that was just placed. */
export interface RatedPart {
  order: string;
  parcel?: string;
}

/** A parcel that can be rated now, with its content. */
export interface DeliveryToRate extends RatedPart {
  pictures: readonly string[];
}

export interface DeliveryRating extends RatedPart {
  score: number;
  category?: RatingReason;
  subCategory?: RatingReason;
  comment?: string;
}

export interface RatingService {
  /** The reasons as the back end tells them. */
  getCategories: (type?: string) => Promise<Record<string, unknown>>;
  /** Rejects unless the back end accepts it. */
  send: (rating: DeliveryRating) => Promise<void>;
}

/** The back end may refuse a rating in a successful response. */
export function checkAccepted({ status }: { status?: unknown }): void {
  if (status !== 'SUCCESS' && status !== true) throw new Error('The rating was not taken');
}
