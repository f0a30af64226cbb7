import type { ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokens } from '@/theme/tokens/designToken';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import type { SizeStep } from '@/theme/tokens/typography';
import type { TextSize } from '../text/textDesign';

export type ButtonType = 'filled' | 'ghost' | 'link' | 'secondary';
export type ButtonSize = 'smaller' | 'small' | 'regular' | 'large';

interface Asked {
  type: ButtonType;
  hasTitle: boolean;
  isTokenDesign: boolean;
}

interface Colours {
  ground?: string;
  edge?: string;
  ink: string;
}

export const titleSizes: Record<ButtonSize, TextSize> = {
  smaller: 'small',
  small: 'regular',
  regular: 'medium',
  large: 'large',
};

export const tokenSizes: Record<ButtonSize, SizeStep> = {
  smaller: 'xs',
  small: 's',
  regular: 'm',
  large: 'm',
};

function classicColours({ type, hasTitle }: Asked): Colours {
  const { aquaTwo, jaguar, white } = theme.colors;
  if (type === 'filled') return { ground: aquaTwo, ink: white };
  if (type === 'secondary') return { ground: jaguar, ink: white };
  return { edge: type === 'ghost' && hasTitle ? aquaTwo : undefined, ink: aquaTwo };
}

function tokenColours({ type, hasTitle }: Asked): Colours {
  const { getBackgroundVariant, getBackgroundColor, getTextColor, getTextVariant, getBorderColor } =
    designTokenUtils;
  if (type === 'filled') return { ground: getBackgroundVariant('cta'), ink: getTextColor('inverse') };
  if (type === 'secondary') return { ground: getBackgroundColor('inverse'), ink: getTextColor('inverse') };
  if (type === 'link') return { ink: getTextVariant('brand') };
  return { edge: hasTitle ? getBorderColor('bold') : undefined, ink: getTextColor('default') };
}

export function buttonDesign(asked: Asked): { container: ViewStyle; ink: string } {
  const { ground, edge, ink } = asked.isTokenDesign ? tokenColours(asked) : classicColours(asked);
  return {
    container: {
      ...(ground && { backgroundColor: ground }),
      ...(edge && { borderColor: edge, borderWidth: 1 }),
      ...(asked.isTokenDesign && { borderRadius: designTokens().buttonRadius }),
    },
    ink,
  };
}

export const buttonStyles = createStyles(() => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    // A long title wraps inside a row of buttons too.
    maxWidth: '100%',
    borderRadius: 2,
  },
  smaller: { minHeight: 32, paddingHorizontal: 10, paddingVertical: 4 },
  small: { minHeight: 36, paddingHorizontal: 12, paddingVertical: 6 },
  regular: { minHeight: 48, paddingHorizontal: 16, paddingVertical: 10 },
  large: { minHeight: 52, paddingHorizontal: 20, paddingVertical: 12 },
  // No horizontal padding, so that the text is aligned with its surroundings.
  link: { paddingVertical: 4 },
  iconOnly: { padding: 4 },
  title: { textAlign: 'center', flexShrink: 1 },
  disabled: { opacity: 0.4 },
  busyTitle: { opacity: 0 },
  busy: { position: 'absolute' },
}));
