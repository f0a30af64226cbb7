import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { AccountPage } from './AccountPage';

interface Props {
  title: string;
  children: ReactNode;
}

/** A page of the account with fields on one card. */
export const FormPage = ({ title, children }: Props) => (
  <AccountPage title={title}>
    <View style={styles.card}>{children}</View>
  </AccountPage>
);

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, marginHorizontal: layout.screenPadding },
}));
