import { type ReactNode, useMemo, useRef } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';
import { FieldFrameContext } from './FieldFrame';

interface Props {
  children?: ReactNode;
  label?: string;
  hideLabel?: boolean;
  isOptional?: boolean;
  /** Explains the field, beside its label or below the control. */
  helpText?: string;
  helpTextPosition?: 'label' | 'bottom';
  helpTextStyle?: StyleProp<TextStyle>;
  /** Text at the end of the label's row. */
  rightText?: string;
  /** Adds a button for more help. */
  onTooltipPress?: () => void;
  /** Shows the label above the field on Android too, instead of inside. */
  showLabelForAndroid?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Marks the label for tests. */
  testID?: string;
}

/** A control of a form with its label and help. */
export function FormField({
  children,
  label,
  hideLabel = false,
  isOptional = false,
  helpText,
  helpTextPosition = 'label',
  helpTextStyle,
  rightText,
  onTooltipPress,
  showLabelForAndroid = false,
  containerStyle,
  testID,
}: Props) {
  const isTokenDesign = useTokenDesign();
  const focus = useRef<(() => void) | null>(null);
  const helpBesideLabel = helpTextPosition === 'label' ? helpText : undefined;
  // A label's neighbours need its row too.
  const isNeeded = showLabelForAndroid || Boolean(onTooltipPress || helpBesideLabel || rightText);
  const isLabelled = Boolean(label) && !hideLabel && (PlatformUtils.isIOS() || isNeeded);
  const frame = useMemo(
    () => ({ label: hideLabel ? undefined : label, isLabelled, focus }),
    [hideLabel, label, isLabelled],
  );

  return (
    <View style={[styles.field, containerStyle]}>
      {isLabelled && (
        <View style={styles.labelRow}>
          <Text
            style={[styles.label, isTokenDesign && styles.tokenLabel]}
            onPress={() => focus.current?.()}
            testID={testID}
          >
            {label}
            {isOptional && <Text style={styles.quiet}>{` (${I18nService.t('common:optional')})`}</Text>}
            {helpBesideLabel && <Text style={[styles.quiet, helpTextStyle]}>{helpBesideLabel}</Text>}
          </Text>
          {onTooltipPress && (
            <FontIcon
              name="Info-circle"
              size={16}
              onPress={onTooltipPress}
              aria-label={I18nService.t('common:moreInformation')}
              style={styles.quiet}
            />
          )}
          {rightText && <Text style={[styles.quiet, styles.atEnd]}>{rightText}</Text>}
        </View>
      )}
      <FieldFrameContext value={frame}>{children}</FieldFrameContext>
      {helpText && helpTextPosition === 'bottom' && (
        <Text type="small" style={[styles.quiet, styles.help, helpTextStyle]} testID="txtHelpText">
          {helpText}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  field: { marginBottom: 16 },
  labelRow: { marginBottom: 4, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, ...(!isHybris && { fontSize: 14 }) },
  tokenLabel: {
    fontFamily: designTokenUtils.getFontFamily('semibold'),
    color: designTokenUtils.getTextColor('default'),
  },
  quiet: { color: colors.gray },
  atEnd: { marginStart: 'auto' },
  help: { marginTop: 4 },
}));
