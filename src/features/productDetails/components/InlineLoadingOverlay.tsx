import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** True while the content is loading again. */
  visible: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Dims a part of a page while that part reloads, and keeps touches from it. */
export function InlineLoadingOverlay({ visible, style, children }: Props): ReactNode {
  if (!ConfigHelper.isInlineLoadingEnabled()) return children;
  return (
    <View style={style} aria-busy={visible || undefined}>
      <View style={[styles.content, visible && styles.dimmed]}>{children}</View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  content: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.white },
  dimmed: { opacity: 0.5, pointerEvents: 'none' },
}));
