import type { TextStyle, ViewStyle } from 'react-native';
import { ColorUtils } from '@/theme/ColorUtils';
import { createStyles } from '@/theme/createStyles';
import type { ColourStyle } from '@/theme/fallbacks/ColourSet';
import { legible } from '@/theme/legible';
import { ThemeService } from '@/theme/ThemeService';
import { theme } from '@/theme/theme';
import { designToken } from '@/theme/tokens/designToken';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import type { SizeStep } from '@/theme/tokens/typography';
import type { TextSize } from '../text/textLook';

export type ButtonType = 'filled' | 'ghost' | 'link' | 'Secondary';
export type ButtonSize = 'smaller' | 'small' | 'regular' | 'large';

interface Asked {
  type: ButtonType;
  viewClassName?: string;
  textClassName?: string;
  iconClassName?: string;
  hasTitle: boolean;
  isTokenLook: boolean;
}

interface Colours {
  ground?: string;
  edge?: string;
  ink: string;
  icon?: string;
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

function coloursOf(name: string | undefined): ColourStyle {
  const entry = name ? ThemeService.componentColor(name) : undefined;
  return typeof entry === 'string' ? { color: entry } : (entry ?? {});
}

function conceptColours({ type, viewClassName, textClassName, iconClassName, hasTitle }: Asked): Colours {
  const view = coloursOf(viewClassName);
  const text = coloursOf(textClassName).color;
  const icon = coloursOf(iconClassName).color;
  const primary = ColorUtils.getPrimaryColor();
  const { white, jaguar } = theme.colors;
  // A class with a ground of its own makes any button a filled one.
  if (view.backgroundColor) {
    return { ground: view.backgroundColor, edge: view.borderColor, ink: text ?? view.color ?? white, icon };
  }
  if (type === 'filled') return { ground: primary, ink: text ?? white, icon };
  if (type === 'Secondary') return { ground: jaguar, ink: text ?? white, icon };
  const edge = view.borderColor ?? (hasTitle ? primary : undefined);
  return { edge: type === 'ghost' ? edge : undefined, ink: text ?? view.color ?? primary, icon };
}

/** Titles are white or on white, so ground, edge and letters take a shade that can be read. */
function classicColours(asked: Asked): Colours {
  const { ground, edge, ink, icon } = conceptColours(asked);
  return {
    ground: ground && legible(ground),
    edge: edge && legible(edge),
    ink: legible(ink),
    icon: icon && legible(icon),
  };
}

function tokenColours({ type, viewClassName, hasTitle }: Asked): Colours {
  const { getBackgroundVariant, getBackgroundColor, getTextColor, getTextVariant, getBorderColor } =
    designTokenUtils;
  if (type === 'filled' || coloursOf(viewClassName).backgroundColor) {
    return { ground: getBackgroundVariant('cta'), ink: getTextColor('inverse') };
  }
  if (type === 'Secondary') return { ground: getBackgroundColor('inverse'), ink: getTextColor('inverse') };
  if (type === 'link') return { ink: getTextVariant('brand') };
  return { edge: hasTitle ? getBorderColor('bold') : undefined, ink: getTextColor('default') };
}

export function buttonLook(asked: Asked): { container: ViewStyle; title: TextStyle; icon: string } {
  const { ground, edge, ink, icon } = asked.isTokenLook ? tokenColours(asked) : classicColours(asked);
  return {
    container: {
      ...(ground && { backgroundColor: ground }),
      ...(edge && { borderColor: edge, borderWidth: 1 }),
      ...(asked.isTokenLook && { borderRadius: designToken.layout.radius.cta }),
    },
    title: { color: ink },
    icon: icon ?? ink,
  };
}

export const buttonStyles = createStyles(({ form }) => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: form.button.borderRadius,
  },
  smaller: { minHeight: 32, paddingHorizontal: 10, paddingVertical: 4 },
  small: { minHeight: 36, paddingHorizontal: 12, paddingVertical: 6 },
  regular: { minHeight: 48, paddingHorizontal: 16, paddingVertical: 10 },
  large: { minHeight: 52, paddingHorizontal: 20, paddingVertical: 12 },
  // No horizontal padding, so that the text is aligned with its surroundings.
  link: { paddingVertical: 4 },
  iconOnly: { padding: 4 },
  floating: {
    width: 40,
    height: 40,
    padding: 0,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.12,
    shadowRadius: 6,
    elevation: 3,
  },
  title: { textAlign: 'center', flexShrink: 1 },
  disabled: { opacity: 0.4 },
  busyTitle: { opacity: 0 },
  busy: { position: 'absolute' },
}));
