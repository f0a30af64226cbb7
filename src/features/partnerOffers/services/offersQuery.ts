import type { OffersWish } from './OffersGatewayTypes';

/** As the partner wants it: its "lang" is the longitude. Offers of higher tiers come too, and are marked. */
export const offersQuery = ({ keyword, category, offset, position }: OffersWish) => ({
  keyword,
  category,
  lat: position?.latitude,
  lang: position?.longitude,
  radius: '',
  offset,
  is_show_locked: true,
});
