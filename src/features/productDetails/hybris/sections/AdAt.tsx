import { PlacedAd } from '@/features/content/ads/PlacedAd';

/** Hybris has two of the four places that Broadleaf numbers. */
export const AboveWaysToPay = () => <PlacedAd page="pdp" place={1} />;

/** Has the same space above it as the rails around it. */
export const AboveViewed = () => <PlacedAd page="pdp" place={4} style={{ paddingTop: 16 }} />;
