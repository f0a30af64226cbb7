import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { OfferEntry } from '../services/OffersServiceTypes';

/** A partner in a horizontal list. */
export const EntertainerOfferCard = ({ data, onPress }: { data: OfferEntry; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.card} testID="offerCard">
    <Picture source={data.photo_url} style={styles.photo} />
    <View style={styles.foot}>
      <Picture source={data.logo_url} style={styles.logo} />
      <Text textType="bold" numberOfLines={1} style={styles.name}>
        {data.merchant_name}
      </Text>
    </View>
  </Touchable>
);

const styles = createStyles(({ colors, viewport }) => ({
  card: {
    width: viewport.width * 0.78,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  photo: { width: '100%', height: viewport.width * 0.32 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  logo: { width: 26, height: 26, borderRadius: 7, borderWidth: 1, borderColor: colors.lightGray },
  name: { flex: 1, fontSize: 14 },
}));
