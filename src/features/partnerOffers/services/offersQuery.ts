import type { OffersRequest } from './OffersServiceTypes';

/**
 * Query of the partner's service. Its "lang" is the longitude. Offers of higher tiers are included, marked as locked.
 */
export const offersQuery = ({ keyword, category, offset, position }: OffersRequest) => ({
  keyword,
  category,
  lat: position?.latitude,
  lang: position?.longitude,
  radius: '',
  offset,
  is_show_locked: true,
});
