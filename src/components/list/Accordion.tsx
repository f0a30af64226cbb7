/*
 * Shows titled sections whose headers open and close the content below them. The place of the open
 * section is the whole state, so opening one closes another. A press first announces the animation
 * and then changes the state, and the render that follows moves the cards.
 */
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Touchable } from '../button/Touchable';
import { prefersLessMotion } from '../motion/motion';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';

interface Props {
  /**
   * Content is mounted only while its section is open, so state inside it is lost on closing.
   */
  sections: readonly { title: string; content: ReactNode }[];
}

/** Sections of which one is open at a time. */
export function Accordion({ sections }: Props) {
  // Undefined means that all are closed. The place belongs to the position, not the title: if the
  // sections are reordered, another one is open.
  const [open, setOpen] = useState<number>();

  const toggle = (at: number) => {
    // Must come before the change of state, because it applies to the next layout.
    if (!prefersLessMotion()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // With section 2 open, pressing 2 closes it, and pressing 0 opens 0 instead.
    setOpen(at === open ? undefined : at);
  };

  return (
    <View>
      {sections.map(({ title, content }, at) => {
        const isOpen = at === open;
        return (
          <View key={at} style={[styles.card, isOpen && styles.open]}>
            <Touchable onPress={() => toggle(at)} aria-expanded={isOpen} style={styles.header}>
              <Text style={styles.title}>{title}</Text>
              <FontIcon
                font="FontAwesome"
                name={isOpen ? 'angle-up' : 'angle-down'}
                size={16}
                color={theme.colors.accordArrowColor}
              />
            </Touchable>
            {isOpen && <View style={styles.body}>{content}</View>}
          </View>
        );
      })}
    </View>
  );
}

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
  open: { shadowOpacity: 0.2, shadowRadius: 6, elevation: 4 },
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
