import { join } from './accessor';
import { accountAccessors } from './accessors/account';
import { analyticsAccessors } from './accessors/analytics';
import { backEndAccessors } from './accessors/backEnd';
import { basketAccessors } from './accessors/basket';
import { buildAccessors } from './accessors/build';
import { conceptAccessors } from './accessors/concept';
import { contentAccessors } from './accessors/content';
import { deliveryAccessors } from './accessors/delivery';
import { giftCardAccessors } from './accessors/giftCards';
import { listingAccessors } from './accessors/listing';
import { loyaltyAccessors } from './accessors/loyalty';
import { orderAccessors } from './accessors/orders';
import { paymentAccessors } from './accessors/payment';
import { productAccessors } from './accessors/product';
import { recommendationAccessors } from './accessors/recommendations';
import { algoliaAccessors, bloomreachAccessors } from './accessors/search';

/**
 * Settings for features: concept, country, language, switches and services. Locale, storage, platform and theme ids
 * lie below it and cannot import it.
 */
export const ConfigHelper = join(
  buildAccessors,
  conceptAccessors,
  backEndAccessors,
  algoliaAccessors,
  bloomreachAccessors,
  contentAccessors,
  recommendationAccessors,
  listingAccessors,
  productAccessors,
  basketAccessors,
  deliveryAccessors,
  paymentAccessors,
  loyaltyAccessors,
  giftCardAccessors,
  orderAccessors,
  accountAccessors,
  analyticsAccessors,
);
