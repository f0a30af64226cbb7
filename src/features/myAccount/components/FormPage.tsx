import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { createStyles } from '@/theme/createStyles';
import { AccountPage } from './AccountPage';

interface Props {
  title: string;
  children: ReactNode;
}

/** A page of the account with fields on one card, kept above the keyboard. */
export const FormPage = ({ title, children }: Props) => (
  <AboveKeyboard>
    <AccountPage title={title}>
      <View style={styles.card}>{children}</View>
    </AccountPage>
  </AboveKeyboard>
);

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, marginHorizontal: layout.screenPadding },
}));
