import type { ReactNode, Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { NavToolbar, type NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { createStyles } from '@/theme/createStyles';

interface Props extends Pick<NavToolbarProps, 'title' | 'onBackPress' | 'renderRight'> {
  children: ReactNode;
  /** Background colour, if it isn't the usual one. */
  ground?: string;
  ref?: Ref<ScrollView>;
}

/** A page of the account: a toolbar, and cards below each other. */
export const AccountPage = ({ children, ground, ref, onBackPress, ...bar }: Props) => (
  <View style={[styles.screen, ground !== undefined && { backgroundColor: ground }]}>
    <StatusBarColor />
    <NavToolbar {...bar} displayBackArrow={onBackPress !== undefined} onBackPress={onBackPress} />
    <ScrollView ref={ref} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
  content: { flexGrow: 1, gap: 16, paddingVertical: layout.screenPadding },
}));
