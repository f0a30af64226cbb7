/*
 * Draws the dropdown while its list is closed or open elsewhere, as one pressable box with the
 * chosen text or a placeholder. It keeps no state: the parent says whether the list is open and
 * reacts to onPress, which the keys call too. One state object feeds the styles of both box and
 * text, so they can't disagree. The surrounding field frame, if there is one, supplies the label.
 */
import { type Ref, useContext } from 'react';
import { Pressable, type StyleProp, type TextStyle, type View, type ViewStyle } from 'react-native';
import type { KeyPress } from '@/components/base/KeyPress';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { roomFor } from '@/components/text/textDesign';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { splitStyle } from '../../base/splitStyle';
import { FieldFrameContext } from '../FieldFrame';
import { FloatingLabel } from '../FloatingLabel';
import { boxDesign, FIELD_PADDING, inkDesign } from '../fieldStyles';

export interface FaceDesign {
  placeholder?: string;
  placeholderTestID?: string;
  disable?: boolean;
  isWrong?: boolean;
  /** Id of the text with the error. */
  describedBy?: string;
  /**
   * Without it the icon is aqua, or has its own default colour in the token design.
   */
  iconColor?: string;
  style?: StyleProp<TextStyle | ViewStyle>;
  testID?: string;
}

/** The arrow keys open the list, as in a browser. Enter already counts as a press. */
const openedByKeys = (open: () => void): object => ({
  onKeyDown(event: KeyPress) {
    if (!['ArrowDown', 'ArrowUp', ' '].includes(event.nativeEvent.key)) return;
    // Otherwise the browser would also scroll the page with these keys.
    event.preventDefault();
    open();
  },
});

interface Props extends FaceDesign {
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
  placeholderTestID,
  isOpen,
  onPress,
  disable = false,
  isWrong = false,
  describedBy,
  iconColor,
  style,
  testID,
}: Props) {
  const isTokenDesign = useTokenDesign();
  const state = { isTokenDesign, isDisabled: disable, isWrong, isActive: isOpen };
  const frame = useContext(FieldFrameContext);
  // The caller passes a single style. Its parts for place and frame go to the box, the text part
  // to the text inside.
  const styleParts = splitStyle(style);
  // Only undefined means that nothing is chosen. An option with an empty text still counts as
  // chosen.
  const isChosen = text !== undefined;
  // The label floats above the chosen text only if the frame doesn't show it already. Before a
  // choice there is just the placeholder.
  const floating = isChosen && !frame?.isLabelled ? frame?.label : undefined;
  // A set, so that equal texts are read out once: the label 'City', the placeholder 'City' and the
  // text 'Dubai' give 'City, Dubai'. Empty and undefined parts are filtered out below.
  const name = new Set([frame?.label, placeholder, text]);
  return (
    <Pressable
      ref={face}
      role="combobox"
      aria-expanded={isOpen}
      aria-label={[...name].filter(Boolean).join(', ')}
      {...{ 'aria-invalid': isWrong, 'aria-describedby': describedBy }}
      disabled={disable}
      onPress={onPress}
      {...openedByKeys(onPress)}
      style={[boxDesign(state), styles.face, styleParts.place, styleParts.frame]}
      testID={testID}
    >
      {floating && <FloatingLabel text={floating} isUp />}
      <Text
        numberOfLines={1}
        style={[
          inkDesign(state),
          styles.text,
          floating && styles.underLabel,
          styleParts.text,
          !isChosen && styles.placeholder,
        ]}
        testID={isChosen ? undefined : placeholderTestID}
      >
        {isChosen ? text : placeholder}
      </Text>
      <FontIcon
        name="chevron-down"
        size={16}
        color={iconColor ?? (isTokenDesign ? undefined : theme.colors.aquaTwo)}
      />
    </Pressable>
  );
}

/**
 * The text drops its own horizontal padding because the box already has it. The placeholder's
 * colour is applied last and so overrides one from the caller.
 */
const styles = createStyles(({ colors }) => ({
  face: { paddingHorizontal: FIELD_PADDING, justifyContent: 'space-between', gap: 8 },
  text: { flexShrink: 1, maxWidth: '85%', paddingHorizontal: 0, textAlign: 'left' },
  placeholder: { color: colors.coolGray },
  underLabel: { paddingTop: roomFor(16) },
}));
