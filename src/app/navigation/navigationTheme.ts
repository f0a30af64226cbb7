import { DefaultTheme, type Theme } from '@react-navigation/native';
import { theme } from '@/theme/theme';

/** A function, because the concept's colours are not known yet when this module loads. */
export const navigationTheme = (): Theme => ({
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    primary: theme.colors.primaryColor,
    background: theme.colors.white,
  },
});
