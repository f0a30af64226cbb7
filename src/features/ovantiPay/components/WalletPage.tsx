import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NavToolbar, type NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  renderRight?: NavToolbarProps['renderRight'];
  children: ReactNode;
}

export function WalletPage({ title, renderRight, children }: Props) {
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={title} displayBackArrow onBackPress={goBack} renderRight={renderRight} />
      {children}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
