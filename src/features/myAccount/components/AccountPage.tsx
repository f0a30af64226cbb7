import type { ReactNode, Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { NavToolbar, type NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

interface Props extends Pick<NavToolbarProps, 'title' | 'renderRight'> {
  children: ReactNode;
  /** The first page of its tab has no way back. */
  isFirst?: boolean;
  /** Background colour, if it isn't the usual one. */
  ground?: string;
  ref?: Ref<ScrollView>;
  testID?: string;
}

/** A page of the account: a toolbar, and cards below each other. */
export function AccountPage({ children, isFirst = false, ground, ref, testID, ...bar }: Props) {
  const { goBack } = useAppNavigation();
  return (
    <View style={[styles.screen, ground !== undefined && { backgroundColor: ground }]}>
      <StatusBarColor />
      <NavToolbar {...bar} displayBackArrow={!isFirst} onBackPress={goBack} />
      <ScrollView
        ref={ref}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        testID={testID}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
  content: { flexGrow: 1, gap: 16, paddingVertical: layout.screenPadding },
}));
