import { attempt } from '@/features/session/state/attempt';
import { acceptedChanges, LAG_OF_ORDERS_MS } from '@/store/acceptedChanges';
import { changeQueue } from '@/utils/changeQueue';
import { RatingService } from './RatingService';
import type { DeliveryRating, RatedPart } from './RatingTypes';

/** The back end keeps the rating that arrives last, which has to be the newest. */
const inTurn = changeQueue();

/** A rated delivery is taken out at once. Its order may say only later that it was rated. */
export const deliveriesToRate = acceptedChanges('deliveries to rate', LAG_OF_ORDERS_MS);

/** Each order may number its parcels from 1. */
export const deliveryIdOf = ({ order, parcel }: RatedPart): string => `${order}/${parcel}`;

/** Tells whether the back end has accepted the rating. */
export const sendRating = (rating: DeliveryRating): Promise<boolean> =>
  attempt('Rating a delivery', () =>
    deliveriesToRate.noteRemovalAfter(
      inTurn(() => RatingService.send(rating)),
      deliveryIdOf(rating),
    ),
  );
