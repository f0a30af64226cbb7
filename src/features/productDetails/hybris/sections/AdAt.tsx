import { PlacedAd } from '@/features/content/ads/PlacedAd';
import { RetailMediaAdUtils } from '@/features/content/ads/RetailMediaService';

/** Hybris has two of the four places that Broadleaf numbers. */
export const AboveWaysToPay = () => <PlacedAd find={RetailMediaAdUtils.getPDPAdDetails} place={1} />;

/** Has the same space above it as the rails around it. */
export const AboveViewed = () => (
  <PlacedAd find={RetailMediaAdUtils.getPDPAdDetails} place={4} style={{ paddingTop: 16 }} />
);
