import { PlacedAd } from '@/features/content/ads/PlacedAd';

const AdAt = ({ place }: { place: number }) => <PlacedAd page="pdp" place={place} />;

export const AboveChoices = () => <AdAt place={1} />;
export const AboveDescription = () => <AdAt place={2} />;
export const AboveSuggestions = () => <AdAt place={3} />;
export const AboveViewed = () => <AdAt place={4} />;
