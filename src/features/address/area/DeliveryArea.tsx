import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import TokenText from '@/components/text/TokenText';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';

interface Props {
  onPress: () => void;
  areaName: string;
}

/** The delivery area, or a prompt to choose one. A press opens the choice. */
export function DeliveryArea({ areaName, onPress }: Props) {
  const { t } = useTranslation();
  const isTokenDesign = useTokenDesign();
  const color = legible(theme.colors.areaColor);
  const name = areaName || t('myAccount:areaValidate');
  return (
    <Touchable
      onPress={onPress}
      aria-label={`${t('discovery:deliverTo')} ${name}`}
      hitSlop={12}
      style={styles.row}
      testID="btnDeliveryArea"
    >
      {isTokenDesign ? (
        <TokenText numberOfLines={2} style={[styles.name, styles.underlined]}>
          {name}
        </TokenText>
      ) : (
        <Text textType="bold" numberOfLines={2} style={[styles.name, { color }]}>
          {name}
        </Text>
      )}
      <FontIcon name="chevron-down" size={14} color={color} />
    </Touchable>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  name: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
}));
