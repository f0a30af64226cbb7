/*
 * Draws a view whose ground is a gradient, by writing the colours and the direction as CSS
 * gradient text.
 */
import { useMemo } from 'react';
import { View, type ViewProps } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';

type Towards = 'bottom' | 'top' | 'end' | 'start' | 'bottomEnd' | number;

const degrees = { bottom: 180, top: 0, end: 90, start: 270, bottomEnd: 135 };

interface Props extends ViewProps {
  colors: readonly string[];
  /** Direction. Degrees turn clockwise from the top; right-to-left layouts mirror them. */
  towards?: Towards;
}

export function LinearGradient({ colors, towards = 'bottom', style, ...others }: Props) {
  // An array of colours written inline is new at each render, so the gradient is then built each
  // time.
  const ground = useMemo(() => {
    // 'end' gives 90, or -90 in right-to-left layouts, which points left.
    const angle = typeof towards === 'number' ? towards : degrees[towards];
    return Drawing.gradient(
      `linear-gradient(${I18nService.isRTL ? -angle : angle}deg, ${colors.join(', ')})`,
    );
  }, [colors, towards]);
  return <View {...others} style={[ground, style]} />;
}
