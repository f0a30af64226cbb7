import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { Text } from '../text/Text';

interface Props {
  deliveryDate?: string;
  isHDSelected?: boolean;
  screen?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Until when an order comes, or can be collected. */
export function DeliveredByTextView({
  deliveryDate = '',
  isHDSelected = true,
  screen = '',
  containerStyles,
}: Props) {
  const { t } = useTranslation();
  if (!deliveryDate) return null;
  const box = screen === ListNamesForScreens.payment ? styles.box : styles.plain;
  return (
    <View style={[styles.row, isHDSelected && box, containerStyles]}>
      <Picture
        source={isHDSelected ? Images.homeDelivery : Images.pickUpBy}
        resizeMode="contain"
        style={styles.icon}
      />
      <Text type="small" style={styles.text}>
        {t(isHDSelected ? 'checkOut:deliveredByText' : 'checkOut:pickByText')}
        <Text textType="bold">{deliveryDate.replace(t('checkOut:deliveryText'), '')}</Text>
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  plain: { marginBottom: 8 },
  box: { marginBottom: 8, padding: 12, borderRadius: 8, backgroundColor: colors.snow },
  icon: { width: 22, height: 22 },
  text: { flexShrink: 1 },
}));
