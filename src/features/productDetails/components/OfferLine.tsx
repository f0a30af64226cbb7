import { View } from 'react-native';
import type { Offer } from '@/features/content/offers/Offer';
import { OfferStrip } from '@/features/content/offers/OfferStrip';
import { createStyles } from '@/theme/createStyles';

/** An offer over the page's full width, unlike its narrower column. */
export const OfferLine = ({ offer, onPress }: { offer: Offer; onPress: (link: string) => void }) => (
  <View style={styles.line}>
    <OfferStrip offers={[offer]} onPress={onPress} />
  </View>
);

const styles = createStyles(({ layout }) => ({ line: { marginHorizontal: -layout.screenPadding } }));
