import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { distanceText } from '../services/distanceText';
import { isLocked } from '../services/isLocked';
import type { OfferEntry } from '../services/OffersServiceTypes';

interface Props {
  entry: OfferEntry;
  onPress: (entry: OfferEntry) => void;
}

/** A partner's branch with its distance; locked if the member's tier is too low. */
export function OfferRow({ entry, onPress }: Props) {
  const { t } = useTranslation();
  const { merchant_name: merchant, name, photo_url: photo, logo_url: logo, distance } = entry;
  return (
    <Touchable onPress={() => onPress(entry)} style={styles.row} testID="offerEntry">
      <View>
        <Picture source={photo} style={styles.photo} />
        <View style={styles.foot}>
          <Picture source={logo} style={styles.logo} />
          {isLocked(entry) && (
            <View style={styles.badge}>
              <Picture source={Images.lock} resizeMode="contain" style={styles.lock} />
            </View>
          )}
        </View>
      </View>
      <View style={styles.fill}>
        <Text textType="bold" numberOfLines={1}>
          {merchant}
        </Text>
        <Text type="small" isQuiet numberOfLines={1}>
          {name}
        </Text>
        {distance !== undefined && <Text type="small">{distanceText(distance)}</Text>}
        {isLocked(entry) && (
          <Text type="small" isQuiet>
            {t('myAccount:lockedOffer')}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.veryLightGray,
  },
  photo: { width: 110, height: 90, borderRadius: 8 },
  foot: {
    position: 'absolute',
    start: 6,
    end: 6,
    bottom: 6,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  logo: { width: 40, height: 40, borderRadius: 6 },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  lock: { width: 14, height: 14 },
  fill: { flex: 1, gap: 4, justifyContent: 'center' },
}));
