import { type Ref, useContext } from 'react';
import { Pressable, type StyleProp, type TextStyle, type View, type ViewStyle } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { roomFor, type TextSize } from '@/components/text/textLook';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { FieldFrameContext } from '../FieldFrame';
import { FloatingLabel } from '../FloatingLabel';
import { boxLook, inkLook } from '../fieldStyles';
import { splitStyle } from '../splitStyle';

export interface FaceLook {
  placeholder?: string;
  disable?: boolean;
  isWrong?: boolean;
  size?: TextSize;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  isTokenLook?: boolean;
  /** The small face of the basket's new design. */
  isCompact?: boolean;
  style?: StyleProp<TextStyle | ViewStyle>;
  testID?: string;
}

interface KeyPress {
  nativeEvent: { key: string };
  preventDefault(): void;
}

/** The arrow keys open the list, as in a browser. Enter already counts as a press. */
const openedByKeys = (open: () => void): object => ({
  onKeyDown(event: KeyPress) {
    if (!['ArrowDown', 'ArrowUp', ' '].includes(event.nativeEvent.key)) return;
    event.preventDefault();
    open();
  },
});

interface Props extends FaceLook {
  face: Ref<View>;
  /** The chosen option's text. */
  text?: string;
  isOpen: boolean;
  onPress: () => void;
}

/** The closed dropdown. */
export function DropdownFace({
  face,
  text,
  placeholder = '',
  isOpen,
  onPress,
  disable = false,
  isWrong = false,
  size = 'regular',
  iconSize = 16,
  iconColor,
  iconStyle,
  placeholderStyle,
  isTokenLook = false,
  isCompact = false,
  style,
  testID,
}: Props) {
  const state = { isTokenLook, isDisabled: disable, isWrong, isActive: isOpen };
  const frame = useContext(FieldFrameContext);
  const own = splitStyle(style);
  const isChosen = text !== undefined;
  const floating = isChosen && !frame?.isLabelled ? frame?.label : undefined;
  const name = new Set([frame?.label, placeholder, text]);
  return (
    <Pressable
      ref={face}
      role="combobox"
      aria-expanded={isOpen}
      aria-label={[...name].filter(Boolean).join(', ')}
      disabled={disable}
      onPress={onPress}
      {...openedByKeys(onPress)}
      style={[boxLook(state), styles.face, isCompact && styles.compact, own.place, own.frame]}
      testID={testID}
    >
      {floating && <FloatingLabel text={floating} isUp />}
      <Text
        type={size}
        numberOfLines={1}
        style={[
          inkLook(state),
          styles.text,
          isCompact && styles.compactText,
          floating && styles.underLabel,
          own.text,
          !isChosen && styles.placeholder,
          placeholderStyle,
        ]}
      >
        {isChosen ? text : placeholder}
      </Text>
      <FontIcon
        name="chevron-down"
        size={iconSize}
        color={iconColor ?? (isTokenLook ? undefined : theme.colors.aquaTwo)}
        style={iconStyle}
      />
    </Pressable>
  );
}

const styles = createStyles(({ form }) => {
  const { getBorderColor, getCoreToken, getFontFamily, getFontSize, getLineHeight, getTextColor } =
    designTokenUtils;
  return {
    face: {
      paddingHorizontal: form.input.paddingHorizontal,
      justifyContent: 'space-between',
      gap: 8,
    },
    text: { flexShrink: 1, maxWidth: '85%', paddingHorizontal: 0, textAlign: 'left' },
    placeholder: { color: form.placeholderColor },
    underLabel: { paddingTop: roomFor(16) },
    compact: {
      minWidth: 90,
      minHeight: 36,
      marginTop: getCoreToken('spacing', '2x'),
      borderWidth: getCoreToken('border', 100),
      borderColor: getBorderColor('default'),
      borderRadius: getCoreToken('radius', '2x'),
    },
    compactText: {
      color: getTextColor('default'),
      fontFamily: getFontFamily('regular'),
      fontSize: getFontSize('s'),
      lineHeight: getLineHeight('s', 'regular'),
    },
  };
});
