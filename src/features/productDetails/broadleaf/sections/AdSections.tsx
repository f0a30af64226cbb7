import { View } from 'react-native';
import { RetailMediaAdUtils } from '@/features/home/ads/RetailMediaService';
import { useAd } from '@/features/home/ads/useAd';
import { CbccNudgeComponent } from '@/features/loyalty/components/CbccNudgeComponent';
import { AdUnit } from '@/platform/AdUnit';
import { createStyles } from '@/theme/createStyles';
import { useTierEarnings } from '../../hooks/useTierEarnings';
import type { BodyFacts } from './BodyFacts';
import { isGiftCard } from './ChoiceSections';

/** The page's places for advertisers are numbered from above. The shop lets one of them. */
function PlacedAd({ place }: { place: number }) {
  const ad = useAd(RetailMediaAdUtils.getPDPAdDetails);
  return ad?.position === place ? (
    <View style={styles.ad}>
      <AdUnit {...ad} />
    </View>
  ) : null;
}

/** Who gives money away is left in peace. */
export const isOrdinary = (facts: BodyFacts): boolean => !isGiftCard(facts);

export const aboveChoices = {
  name: 'AboveColorVariants',
  isDue: isOrdinary,
  Section: () => <PlacedAd place={1} />,
};
export const aboveDescription = {
  name: 'AboveProductDescription',
  isDue: isOrdinary,
  Section: () => <PlacedAd place={2} />,
};
export const aboveSuggestions = {
  name: 'AboveDynamicSuggestion',
  isDue: isOrdinary,
  Section: () => <PlacedAd place={3} />,
};
export const aboveViewed = {
  name: 'AboveRecentlyViewedRails',
  isDue: isOrdinary,
  Section: () => <PlacedAd place={4} />,
};

/** What the bank's card would add. */
export function BankCard({ sku }: BodyFacts) {
  const earnings = useTierEarnings(sku);
  return (
    <CbccNudgeComponent isFrom="pdp" cbccOvantiPoints={earnings?.cardPoints} containerStyle={styles.card} />
  );
}

const styles = createStyles(() => ({ ad: { alignItems: 'center' }, card: { marginHorizontal: 0 } }));
