import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { NavToolbar, type NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { createStyles } from '@/theme/createStyles';
import { useAppNavigation } from './useAppNavigation';

interface Props extends Omit<NavToolbarProps, 'displayBackArrow' | 'onBackPress'> {
  /** Colour behind the phone's status bar, where it isn't the shop's. */
  barColor?: string;
  /** A grey background, for pages of cards. */
  isGrey?: boolean;
  /** The first page of its tab has no way back. */
  isFirst?: boolean;
  /** Handles going back, from Android's button too. By default the screen closes. */
  onBack?: () => void;
  children: ReactNode;
}

/** A whole screen below a toolbar with its title and a back button. */
export function ToolbarPage({
  barColor,
  isGrey = false,
  isFirst = false,
  onBack,
  children,
  ...toolbar
}: Props) {
  const navigation = useAppNavigation();
  return (
    <View style={[styles.page, isGrey && styles.grey]}>
      <StatusBarColor barColor={barColor} />
      <BackPressHandler navigation={navigation} onBack={onBack} />
      <NavToolbar {...toolbar} displayBackArrow={!isFirst} onBackPress={onBack ?? navigation.goBack} />
      {children}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.white },
  grey: { backgroundColor: colors.screenBackgroundColor },
}));
