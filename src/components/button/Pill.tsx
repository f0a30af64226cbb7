import type { ReactNode } from 'react';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

interface Props {
  title: string;
  /** Text for screen readers, where the title doesn't explain the button. */
  label?: string;
  onPress: () => void;
  /** True while something is chosen with it. */
  isActive?: boolean;
  /** Draws a coloured background in place of an outline. */
  isSoft?: boolean;
  /** Opens a list. */
  hasMenu?: boolean;
  icon?: ReactNode;
  testID?: string;
  testIdTitle?: string;
}

/** A small round button in a row of them. */
export function Pill({
  title,
  label,
  onPress,
  isActive = false,
  isSoft = false,
  hasMenu = false,
  icon,
  testID = '',
  testIdTitle,
}: Props) {
  const { white, jaguar } = theme.colors;
  return (
    <Touchable
      onPress={onPress}
      hitSlop={6}
      aria-label={label}
      aria-pressed={isActive || undefined}
      style={[styles.pill, isSoft && styles.soft, isActive && styles.active]}
      testID={testID}
    >
      {icon}
      <Text
        numberOfLines={1}
        textType={isActive ? 'bold' : 'medium'}
        style={[styles.title, isActive && styles.light]}
        testID={testIdTitle}
      >
        {title}
      </Text>
      {hasMenu && <FontIcon name="chevron-down" size={10} color={isActive ? white : jaguar} />}
    </Touchable>
  );
}

const styles = createStyles(({ colors }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  soft: { backgroundColor: colors.quarternary, borderColor: colors.quarternary },
  active: { backgroundColor: colors.jaguar, borderColor: colors.jaguar },
  title: { flexShrink: 1, fontSize: 13, lineHeight: 18 },
  light: { color: colors.white },
}));
