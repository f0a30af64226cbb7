import type { ComponentProps } from 'react';
import { ActivityIndicator, Animated } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/button/Touchable';
import { FontIcon, type GlyphName } from '@/components/text/FontIcon';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props extends Omit<TouchableProps, 'children' | 'hitSlop' | 'style'> {
  icon: GlyphName;
  colour?: string;
  isLarge?: boolean;
  isBusy?: boolean;
  /** Animates the icon, not the disc. */
  motion?: ComponentProps<typeof Animated.View>['style'];
}

/** An icon on a light disc, legible over any picture. */
export const RoundButton = ({
  icon,
  colour = theme.colors.jaguar,
  isLarge = false,
  isBusy = false,
  motion,
  ...button
}: Props) => (
  <Touchable
    hitSlop={isLarge ? 4 : 6}
    style={[styles.disc, isLarge && styles.large]}
    aria-busy={isBusy}
    {...button}
  >
    {isBusy ? (
      <ActivityIndicator aria-hidden size="small" color={colour} />
    ) : (
      <Animated.View style={motion}>
        <FontIcon name={icon} size={isLarge ? 20 : 18} color={colour} />
      </Animated.View>
    )}
  </Touchable>
);

const styles = createStyles(({ colors }) => ({
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white90,
  },
  large: { width: 40, height: 40, borderRadius: 20 },
}));
