import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  subtitle?: string;
  /** The subtitle is a warning. */
  isWarning?: boolean;
  icon?: PictureSource;
  selected: boolean;
  disabled?: boolean;
  /** Called even when selected, for tiles that open something. */
  onPressPayment: () => void;
  /** Opens an explanation. */
  onInfoPress?: () => void;
  /** Inputs for this way to pay, below its text. */
  children?: ReactNode;
  testID: string;
}

/** A way to pay: a card, a bank, cash. */
export function PaymentTile({
  title,
  subtitle,
  isWarning = false,
  icon,
  selected,
  disabled = false,
  onPressPayment,
  onInfoPress,
  children,
  testID,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.tile, selected && styles.selected]}>
      <View style={styles.head}>
        <Touchable
          role="radio"
          aria-checked={selected}
          aria-label={[title, subtitle].filter(Boolean).join(', ')}
          disabled={disabled}
          onPress={onPressPayment}
          style={[styles.row, disabled && styles.disabled]}
          testID={testID}
        >
          <RadioButton selected={selected} isPaymentTile />
          <View style={styles.words}>
            <Text textType="medium">{title}</Text>
            {Boolean(subtitle) && (
              <Text type="small" isQuiet={!isWarning} style={isWarning && styles.warning}>
                {subtitle}
              </Text>
            )}
          </View>
          {icon && <Picture source={icon} resizeMode="contain" style={styles.icon} />}
        </Touchable>
        {onInfoPress && (
          <FontIcon
            name="Info-circle"
            size={20}
            aria-label={`${t('checkOut:aboutInstalments')}: ${title}`}
            onPress={onInfoPress}
            style={styles.info}
            testID={`info_${testID}`}
          />
        )}
      </View>
      {selected && children}
    </View>
  );
}

const styles = createStyles(({ colors, form }) => ({
  tile: form.choice,
  selected: form.chosen,
  head: { flexDirection: 'row', alignItems: 'center' },
  info: { marginEnd: 14, color: colors.gray },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 12,
    minHeight: 60,
  },
  disabled: { opacity: 0.5 },
  words: { flex: 1, gap: 2 },
  warning: { color: colors.errorRed },
  icon: { width: 46, height: 30 },
}));
