import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { Touchable } from '../button/Touchable';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';

interface Props {
  selected?: boolean;
  label?: string;
  /** Replaces the label, as for a text with links, which keep their own presses. */
  labelView?: ReactNode;
  /** Without a handler the box only shows its state, for rows that are pressed as a whole. */
  onPress?: () => void;
  /** Marks a required box that isn't ticked. */
  error?: boolean;
  checkboxColor?: string;
  testID?: string;
}

export function Checkbox({
  selected = false,
  label,
  labelView,
  onPress,
  error = false,
  checkboxColor,
  testID,
}: Props) {
  const isTokenDesign = useTokenDesign();
  const fill =
    checkboxColor ?? (isTokenDesign ? designTokenUtils.getBackgroundColor('selected') : theme.colors.aquaTwo);
  const control = {
    role: 'checkbox',
    'aria-checked': selected,
    'aria-label': label,
    onPress,
    testID,
  } as const;

  const box = (
    <View
      style={[
        styles.box,
        selected && { backgroundColor: fill, borderColor: fill },
        error && !selected && styles.wrong,
      ]}
    >
      {selected && <FontIcon name="check" size={14} color="#FFFFFF" />}
    </View>
  );
  const words = labelView ?? (label && <Text style={styles.label}>{label}</Text>);

  if (onPress && !labelView) {
    return (
      <Touchable {...control} hitSlop={8} style={styles.row}>
        {box}
        {words}
      </Touchable>
    );
  }
  return (
    <View style={styles.row} testID={onPress ? undefined : testID}>
      {onPress ? (
        <Touchable {...control} hitSlop={12}>
          {box}
        </Touchable>
      ) : (
        box
      )}
      {words}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 28 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 4,
    borderColor: colors.silverDark,
    backgroundColor: colors.white,
  },
  wrong: { borderColor: colors.errorRed },
  label: { flexShrink: 1 },
}));
