/*
 * Puts a page of the purchase under a status bar and a toolbar with its title and a back arrow.
 * The content area has flex 1, so it fills the height that the toolbar leaves over.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { createStyles } from '@/theme/createStyles';

/** The frame of each page of the purchase. */
export const GiftCardPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.screen}>
    <StatusBarColor />
    <NavToolbar title={title} displayBackArrow />
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
