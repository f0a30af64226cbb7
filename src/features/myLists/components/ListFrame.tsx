import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NavToolbar, type NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { createStyles } from '@/theme/createStyles';

interface Props extends Pick<NavToolbarProps, 'title' | 'onBackPress' | 'renderRight'> {
  children: ReactNode;
}

export const ListFrame = ({ children, onBackPress, ...bar }: Props) => (
  <View style={styles.screen}>
    <StatusBarColor />
    <NavToolbar {...bar} displayBackArrow={onBackPress !== undefined} onBackPress={onBackPress} />
    {children}
  </View>
);

const styles = createStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
