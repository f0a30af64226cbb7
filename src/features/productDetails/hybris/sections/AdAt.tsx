import { PlacedAd } from '@/features/home/ads/PlacedAd';
import { RetailMediaAdUtils } from '@/features/home/ads/RetailMediaService';

/** This root's page has two of the places that the other one numbers from 1 to 4. */
export const AboveWaysToPay = () => <PlacedAd find={RetailMediaAdUtils.getPDPAdDetails} place={1} />;

/** Among rails, which keep their distance themselves. */
export const AboveViewed = () => (
  <PlacedAd find={RetailMediaAdUtils.getPDPAdDetails} place={4} style={{ paddingTop: 16 }} />
);
