import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import type { NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { AccountPage } from './AccountPage';

interface Props extends Pick<NavToolbarProps, 'title' | 'onBackPress'> {
  children: ReactNode;
}

/** A page of the account with fields on one card, none of which the keyboard covers. */
export const FormPage = ({ children, ...page }: Props) => (
  <KeyboardAvoidingView behavior={PlatformUtils.isIOS() ? 'padding' : undefined} style={styles.screen}>
    <AccountPage {...page}>
      <View style={styles.card}>{children}</View>
    </AccountPage>
  </KeyboardAvoidingView>
);

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1 },
  card: {
    marginHorizontal: layout.screenPadding,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
}));
