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
  send: (rating: DeliveryRating) => Promise<unknown>;
}
