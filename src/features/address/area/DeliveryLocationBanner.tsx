import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { DeliveryArea } from './DeliveryArea';

interface Props {
  onAreaPress: () => void;
  onClosePress: () => void;
}

/** Asks shoppers without a delivery area to choose one. */
export function DeliveryLocationBanner({ onAreaPress, onClosePress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.banner} testID="locationBanner">
      <Picture source={Images.animatedTruck} resizeMode="contain" style={styles.truck} />
      <View style={styles.texts}>
        <Text textType="bold">{t('discovery:addYourLocationBanner')}</Text>
        <View style={styles.line}>
          <Text type="small" numberOfLines={1}>
            {t('discovery:deliveryTime')}
          </Text>
          <DeliveryArea areaName="" onPress={onAreaPress} />
        </View>
      </View>
      <Touchable onPress={onClosePress} hitSlop={12} aria-label={t('common:close')} testID="btnCloseLocation">
        <FontIcon name="clear" size={20} color={theme.colors.gray} />
      </Touchable>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.whiteSmoke,
  },
  truck: { width: 30, height: 30, borderRadius: 15 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
}));
