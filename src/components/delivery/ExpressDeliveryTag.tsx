import { type StyleProp, View, type ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { LinearGradient } from '../image/LinearGradient';
import { Text } from '../text/Text';

interface Props {
  deliveryText: string;
  showGradient?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Marks what a nearby store delivers within hours. */
export function ExpressDeliveryTag({ deliveryText, showGradient = false, containerStyle }: Props) {
  const { isRTL } = I18nService;
  const text = (
    <Text type="small" textType="bold" style={styles.text}>
      {deliveryText}
    </Text>
  );
  return (
    <View style={[styles.row, containerStyle]} testID="expressDeliveryTag">
      <Picture
        source={isRTL ? Images.expressTagBadgeAr : Images.expressTagBadgeEn}
        resizeMode="contain"
        aria-label={I18nService.t('discovery:fasterOnly')}
        style={styles.badge}
      />
      {showGradient && deliveryText !== '' ? (
        <LinearGradient
          colors={[theme.colors.lightBlue, theme.colors.white]}
          towards="end"
          style={styles.gradient}
        >
          {text}
        </LinearGradient>
      ) : (
        deliveryText.trim() !== '' && text
      )}
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: { width: 72, height: 22, zIndex: 1 },
  gradient: { flexShrink: 1, marginStart: -10, paddingStart: 14, paddingVertical: 2 },
  text: { flexShrink: 1, marginStart: 4 },
}));
