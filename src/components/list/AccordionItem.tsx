/*
 * Draws one section with a pressable header and, while it is expanded, a body below. It keeps no
 * state: a press goes to the parent, which has to pass a new value of expanded to open or close
 * it. That lets the parent decide how many sections are open at once.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Touchable } from '../button/Touchable';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';

export interface AccordionItemProps {
  title: string;
  /**
   * Unmounted while the section is closed, so state inside starts anew at each opening.
   */
  children?: ReactNode;
  expanded?: boolean;
  onHeaderPress?: () => void;
}

export const AccordionItem = ({ title, children, expanded = false, onHeaderPress }: AccordionItemProps) => (
  <View style={[styles.card, expanded && styles.expanded]}>
    <Touchable onPress={onHeaderPress} aria-expanded={expanded} style={styles.header}>
      <Text style={styles.title}>{title}</Text>
      <FontIcon
        font="FontAwesome"
        name={expanded ? 'angle-up' : 'angle-down'}
        size={16}
        color={theme.colors.accordArrowColor}
      />
    </Touchable>
    {expanded && <View style={styles.body}>{children}</View>}
  </View>
);

/**
 * The card does not clip what it holds, so the body rounds its own lower corners with the card's
 * radius of 10.
 */
const styles = createStyles(({ colors }) => ({
  card: {
    marginBottom: 12,
    backgroundColor: colors.white,
    borderRadius: 10,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 4,
    elevation: 2,
  },
  expanded: { shadowOpacity: 0.2, shadowRadius: 6, elevation: 4 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: colors.brightGray,
  },
  title: { flex: 1 },
  body: {
    padding: 16,
    backgroundColor: colors.snowGray,
    borderBottomStartRadius: 10,
    borderBottomEndRadius: 10,
  },
}));
