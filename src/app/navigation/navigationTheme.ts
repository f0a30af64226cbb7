import { DefaultTheme, type Theme } from '@react-navigation/native';
import { theme } from '@/theme/theme';

/** Read while drawing: the concept's colours are not known before. */
export const navigationTheme = (): Theme => ({
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    primary: theme.colors.primaryColor,
    background: theme.colors.white,
  },
});
