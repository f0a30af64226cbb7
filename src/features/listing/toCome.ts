import { stillToCome } from '@/utils/stillToCome';

export const listingToCome = {
  /** Nobody waits for it. */
  reportSponsoredClick: stillToCome(
    'analytics',
    'telling the retail-media network of a press on a sponsored product',
    (_url: string): void => {},
  ),
};
