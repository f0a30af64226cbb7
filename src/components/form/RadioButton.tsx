import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { ThemeService } from '@/theme/ThemeService';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/textLook';

interface Props extends Omit<ViewProps, 'style'> {
  title?: string;
  subtitle?: string;
  selected?: boolean;
  radioSize?: number;
  hideLabel?: boolean;
  /** A glyph before the title. */
  icon?: string;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  titleTextType?: TextWeight;
  subtitleTextType?: TextWeight;
  /** Colours of the concept by name: of the circle and of the dot while selected. */
  viewClassName?: string;
  textClassName?: string;
  isTokenizedUIRevampEnabled?: boolean;
  /** Fits a payment tile, whose own edge shows the choice. */
  isPaymentTile?: boolean;
  radioStyle?: StyleProp<ViewStyle>;
  radioContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  innerCircleStyle?: StyleProp<ViewStyle>;
  outerCircleStyle?: StyleProp<ViewStyle>;
}

/** A colour class may name one colour or those of a whole control. */
function colourOf(name: string | undefined, part: 'borderColor' | 'backgroundColor'): string | undefined {
  const entry = name ? ThemeService.componentColor(name) : undefined;
  return typeof entry === 'string' ? entry : entry?.[part];
}

/** The radio mark with its texts. The surrounding element handles presses and is announced as a choice. */
export function RadioButton({
  title = '',
  subtitle = '',
  selected = false,
  radioSize = 20,
  hideLabel = false,
  icon,
  iconSize = 25,
  iconStyle,
  titleTextType = 'normal',
  subtitleTextType = 'normal',
  viewClassName,
  textClassName,
  isTokenizedUIRevampEnabled,
  isPaymentTile = false,
  radioStyle,
  radioContainerStyle,
  textStyle,
  subTitleStyle,
  innerCircleStyle,
  outerCircleStyle,
  ...view
}: Props) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  const { aquaTwo, lightGrayTwo } = theme.colors;
  const { getBackgroundColor, getBorderColor } = designTokenUtils;
  const token = isTokenLook ? getBackgroundColor('selected') : undefined;
  const circle = selected ? (token ?? colourOf(viewClassName, 'borderColor') ?? aquaTwo) : undefined;
  const dot = token ?? colourOf(textClassName, 'backgroundColor') ?? aquaTwo;
  const radius = radioSize / 2;

  return (
    <View testID="vRadioButton" {...view} style={radioContainerStyle}>
      <View style={[styles.row, radioStyle]}>
        <View
          style={[
            styles.circle,
            { width: radioSize, height: radioSize, borderRadius: radius },
            { borderColor: circle ?? (isTokenLook ? getBorderColor('bold') : lightGrayTwo) },
            isPaymentTile && styles.thin,
            outerCircleStyle,
          ]}
        >
          {selected && (
            <View
              style={[
                { width: radius, height: radius, borderRadius: radius / 2, backgroundColor: dot },
                innerCircleStyle,
              ]}
            />
          )}
        </View>
        {icon && <FontIcon name={icon} size={iconSize} style={[styles.icon, iconStyle]} />}
        {!hideLabel && title !== '' && (
          <Text type="regular" textType={titleTextType} style={[styles.title, textStyle]}>
            {title}
          </Text>
        )}
      </View>
      {subtitle !== '' && (
        <Text
          type="small"
          textType={subtitleTextType}
          style={[{ marginStart: radioSize + 12 }, styles.subtitle, subTitleStyle]}
        >
          {subtitle}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  thin: { borderWidth: 1.5 },
  icon: { marginStart: 5 },
  title: { marginStart: 5, flexShrink: 1 },
  subtitle: { color: colors.gray },
}));
