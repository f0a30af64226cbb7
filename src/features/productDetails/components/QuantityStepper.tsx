import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { ErrorText } from '@/components/text/ErrorText';
import { FontIcon, type GlyphName } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  quantity: number;
  /** The most pieces that one shopper may have. */
  most: number;
  onChange: (quantity: number) => void;
  warning?: string;
  /** Leaves out the heading. */
  isUntitled?: boolean;
}

export function QuantityStepper({ quantity, most, onChange, warning, isUntitled = false }: Props) {
  const { t } = useTranslation();
  const step = (by: number, sign: GlyphName, label: string, isAtLimit: boolean) => (
    <Touchable
      disabled={isAtLimit}
      onPress={() => onChange(quantity + by)}
      aria-label={label}
      style={[styles.step, isAtLimit && styles.over]}
      testID={by > 0 ? 'btnQuantityPlus' : 'btnQuantityMinus'}
    >
      <FontIcon name={sign} size={16} color={theme.colors.jaguar} />
    </Touchable>
  );
  return (
    <View>
      <View style={styles.row}>
        {!isUntitled && (
          <Text textType="bold" style={styles.title}>
            {t('discovery:quantity')}
          </Text>
        )}
        {step(-1, 'mins', t('discovery:fewer'), quantity <= 1)}
        <Text textType="bold" accessibilityLiveRegion="polite" style={styles.count} testID="txtQuantity">
          {String(quantity)}
        </Text>
        {step(1, 'plus', t('discovery:more'), quantity >= most)}
      </View>
      <ErrorText type="small" style={styles.warning}>
        {warning}
      </ErrorText>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1 },
  step: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.lightGrayTwo,
  },
  over: { opacity: 0.35 },
  count: { minWidth: 40, textAlign: 'center' },
  warning: { color: colors.errorRed, marginTop: 4 },
}));
