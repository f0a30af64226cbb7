import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { createStyles } from '@/theme/createStyles';
import { AccountPage } from './AccountPage';

interface Props extends Pick<NavToolbarProps, 'title' | 'onBackPress'> {
  children: ReactNode;
}

/** A page of the account with fields on one card, kept above the keyboard. */
export const FormPage = ({ children, ...page }: Props) => (
  <AboveKeyboard>
    <AccountPage {...page}>
      <View style={styles.card}>{children}</View>
    </AccountPage>
  </AboveKeyboard>
);

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, marginHorizontal: layout.screenPadding },
}));
