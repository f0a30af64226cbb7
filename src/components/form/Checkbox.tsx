import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { ColorUtils } from '@/theme/ColorUtils';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import { Touchable } from '../button/Touchable';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/textLook';

export interface CheckboxProps {
  selected?: boolean;
  label?: string;
  /** Replaces the label, as for a text with links, which keep their own presses. */
  labelView?: ReactNode;
  textType?: TextWeight;
  textStyle?: StyleProp<TextStyle>;
  /** Without a handler the box only shows its state, for rows that are pressed as a whole. */
  onPress?: () => void;
  /** Called for presses of the box alone. */
  onPressIcon?: () => void;
  /** Marks a required box that isn't ticked. */
  error?: boolean;
  disabled?: boolean;
  checkboxColor?: string;
  iconSize?: number;
  /** A picture after the box. */
  secondaryIcon?: PictureSource;
  /** Fits a text of several lines: small on the consent page, tighter at the payment. */
  pdplCheckBox?: boolean;
  paymentPdpl?: boolean;
  isTokenizedUIRevampEnabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Checkbox({
  selected = false,
  label,
  labelView,
  textType = 'normal',
  textStyle,
  onPress,
  onPressIcon,
  error = false,
  disabled = false,
  checkboxColor,
  iconSize = 20,
  secondaryIcon,
  pdplCheckBox = false,
  paymentPdpl = false,
  isTokenizedUIRevampEnabled,
  containerStyle,
  testID,
}: CheckboxProps) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  const isConsent = pdplCheckBox || paymentPdpl;
  const fill =
    checkboxColor ??
    (isTokenLook ? designTokenUtils.getBackgroundColor('selected') : legible(ColorUtils.getPrimaryColor()));
  const checked = {
    role: 'checkbox',
    'aria-checked': selected,
    'aria-disabled': disabled || undefined,
  } as const;
  const row = [styles.row, isConsent && styles.consent, paymentPdpl && styles.payment, containerStyle];

  const box = (
    <View
      style={[
        styles.box,
        { width: iconSize, height: iconSize },
        selected && { backgroundColor: fill, borderColor: fill },
        error && !selected && styles.wrong,
        disabled && styles.disabled,
      ]}
    >
      {selected && <FontIcon name="check" size={Math.round(iconSize * 0.7)} color="#FFFFFF" />}
    </View>
  );
  const rest = (
    <>
      {secondaryIcon && <Picture source={secondaryIcon} resizeMode="contain" style={styles.picture} />}
      {labelView ??
        (label && (
          <Text type={isConsent ? 'small' : 'regular'} textType={textType} style={[styles.label, textStyle]}>
            {label}
          </Text>
        ))}
    </>
  );

  if (onPress && !labelView) {
    return (
      <Touchable
        {...checked}
        aria-label={label}
        disabled={disabled}
        onPress={onPress}
        hitSlop={8}
        style={row}
        testID={testID}
      >
        {box}
        {rest}
      </Touchable>
    );
  }
  const onBoxPress = onPressIcon ?? onPress;
  return (
    <View style={row} testID={onBoxPress ? undefined : testID}>
      {onBoxPress ? (
        <Touchable
          {...checked}
          aria-label={label}
          disabled={disabled}
          onPress={onBoxPress}
          hitSlop={12}
          testID={testID}
        >
          {box}
        </Touchable>
      ) : (
        box
      )}
      {rest}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 28 },
  consent: { alignItems: 'flex-start' },
  payment: { gap: 8 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 4,
    borderColor: colors.silverDark,
    backgroundColor: colors.white,
  },
  wrong: { borderColor: colors.errorRed },
  disabled: { opacity: 0.4 },
  picture: { width: 24, height: 24 },
  label: { flexShrink: 1 },
}));
