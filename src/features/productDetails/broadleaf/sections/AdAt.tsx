import { PlacedAd } from '@/features/content/ads/PlacedAd';
import { RetailMediaAdUtils } from '@/features/content/ads/RetailMediaService';
import { CbccNudgeComponent } from '@/features/loyalty/components/CbccNudgeComponent';
import { createStyles } from '@/theme/createStyles';
import { useTierEarnings } from '../../hooks/useTierEarnings';
import type { PageFacts } from '../pageFacts';
import { isGiftCard } from './Choices';

const AdAt = ({ place }: { place: number }) => (
  <PlacedAd find={RetailMediaAdUtils.getPDPAdDetails} place={place} />
);

/** Gift cards have no advertisements. */
export const isOrdinary = (facts: PageFacts): boolean => !isGiftCard(facts);

export const aboveChoices = {
  name: 'AboveColorVariants',
  isDue: isOrdinary,
  Section: () => <AdAt place={1} />,
};
export const aboveDescription = {
  name: 'AboveProductDescription',
  isDue: isOrdinary,
  Section: () => <AdAt place={2} />,
};
export const aboveSuggestions = {
  name: 'AboveDynamicSuggestion',
  isDue: isOrdinary,
  Section: () => <AdAt place={3} />,
};
export const aboveViewed = {
  name: 'AboveRecentlyViewedRails',
  isDue: isOrdinary,
  Section: () => <AdAt place={4} />,
};

/** Points that the bank's card would add. */
export function BankCard({ sku }: PageFacts) {
  const earnings = useTierEarnings(sku);
  return (
    <CbccNudgeComponent isFrom="pdp" cbccOvantiPoints={earnings?.cardPoints} containerStyle={styles.card} />
  );
}

const styles = createStyles(() => ({ card: { marginHorizontal: 0 } }));
