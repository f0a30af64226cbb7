import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { AdUnit } from './AdUnit';
import type { AdPage } from './RetailMediaAds';
import { useAds } from './useAds';

interface Props {
  page: AdPage;
  place: number;
  style?: StyleProp<ViewStyle>;
}

/** The advertisement at a numbered place of the page, if the shop sells that place. */
export function PlacedAd({ page, place, style }: Props) {
  const ad = useAds(page).find(({ adPosition }) => adPosition === place);
  return ad ? (
    <View style={[styles.ad, style]}>
      <AdUnit ad={ad} />
    </View>
  ) : null;
}

const styles = createStyles(() => ({ ad: { alignItems: 'center' } }));
