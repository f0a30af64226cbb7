import { attempt } from '@/features/session/state/attempt';
import { changeQueue } from '@/utils/changeQueue';
import { RatingService } from './RatingService';
import type { DeliveryRating } from './RatingTypes';

/** The back end keeps the rating that arrives last, which has to be the newest. */
const inTurn = changeQueue();

/** Tells whether the back end has accepted the rating. */
export const sendRating = (rating: DeliveryRating): Promise<boolean> =>
  attempt('Rating a delivery', () => inTurn(() => RatingService.send(rating)));
