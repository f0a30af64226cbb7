import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { type CollectionPoint, isStation, pointColor, pointKey } from '../collectionPoints';
import { distanceText } from '../distanceText';
import { StoreSign } from './StoreSign';

interface Props {
  point: CollectionPoint;
  /** Number of the marker on the map. */
  number?: number;
  /** True when the order can be paid in cash at partners that take it. */
  isCashOffered?: boolean;
  onPress?: () => void;
}

/** A store or a partner's shop: where it is, when it is open, and whether one can pay there. */
export function CollectionPointCard({ point, number, isCashOffered, onPress }: Props) {
  const { t } = useTranslation();
  const isPartners = isStation(point);
  return (
    <Touchable onPress={onPress} style={styles.card} testID={pointKey(point)}>
      <StoreSign number={number} color={pointColor(isPartners)} />
      <View style={styles.facts}>
        <View style={styles.heading}>
          <Text textType="bold" style={styles.name} testID="lblStoreName">
            {point.displayName}
          </Text>
          <Text type="small" isQuiet>
            {distanceText(point.distance)}
          </Text>
        </View>
        <Text type="small" isQuiet>
          {point.address.formattedAddress}
        </Text>
        <Text type="small" isQuiet>
          {point.workingHours}
        </Text>
        {isPartners && isCashOffered && point.isCodSupport && (
          <Text type="small" style={styles.cash}>
            {t('fodel:cashAccepted')}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = createStyles(({ colors }) => ({
  card: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: colors.white },
  facts: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', gap: 8, alignItems: 'baseline' },
  name: { flex: 1 },
  cash: { color: colors.emerald },
}));
