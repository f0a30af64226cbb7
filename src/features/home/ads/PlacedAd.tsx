import { View } from 'react-native';
import { AdUnit } from '@/platform/AdUnit';
import { createStyles } from '@/theme/createStyles';
import type { RetailMediaItem } from './RetailMediaAds';
import { useAd } from './useAd';

interface Props {
  find: () => RetailMediaItem | undefined;
  place: number;
}

/** A page's places for advertisers are numbered from above. The shop lets one of them. */
export function PlacedAd({ find, place }: Props) {
  const ad = useAd(find);
  return ad?.position === place ? (
    <View style={styles.ad}>
      <AdUnit {...ad} />
    </View>
  ) : null;
}

const styles = createStyles(() => ({ ad: { alignItems: 'center' } }));
