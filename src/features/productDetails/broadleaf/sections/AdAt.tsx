import { PlacedAd } from '@/features/content/ads/PlacedAd';
import { RetailMediaAdUtils } from '@/features/content/ads/RetailMediaService';

const AdAt = ({ place }: { place: number }) => (
  <PlacedAd find={RetailMediaAdUtils.getPDPAdDetails} place={place} />
);

export const AboveChoices = () => <AdAt place={1} />;
export const AboveDescription = () => <AdAt place={2} />;
export const AboveSuggestions = () => <AdAt place={3} />;
export const AboveViewed = () => <AdAt place={4} />;
