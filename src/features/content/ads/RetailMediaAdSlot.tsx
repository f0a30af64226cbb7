/*
 * Shows the first advertisement booked for the home page.
 */
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { flagOf } from '@/utils/flagOf';
import type { WidgetProps } from '../renderer/Widget';
import { AdUnit } from './AdUnit';
import { useAds } from './useAds';

/** An advertisement on a page. Without one it takes no room. */
export function RetailMediaAdSlot({ component: { retailMediaAds } }: WidgetProps) {
  // Only a flag that reads as `false` turns the slot off; a missing one leaves it on.
  const [ad] = useAds('home', flagOf(retailMediaAds?.enabled) !== false);
  if (!ad) return null;
  return (
    <View style={styles.place}>
      <AdUnit ad={ad} />
    </View>
  );
}

/**
 * The gap belongs to the slot, so it disappears along with the advertisement.
 */
const styles = createStyles(() => ({ place: { paddingTop: 28 } }));
