import { type ComponentType, useContext, useMemo } from 'react';
import { conceptThemes } from '@/config/conceptThemes';
import { ThemeContext } from './ThemeContextProvider';
import { type LayoutRequest, ThemeService } from './ThemeService';
import { type Theme, theme } from './theme';

export interface ThemeProp extends Theme {
  themeName: string;
  setTheme: (name: string) => void;
}

/** The theme with the name that the context holds, which is also the one for layout requests without any. */
export function useTheme(): ThemeProp {
  const { themeName = ThemeService.getThemeId(), setThemeName } = useContext(ThemeContext) ?? {};
  return useMemo(
    () => ({
      ...theme,
      themeName,
      setTheme: (name) => setThemeName?.(name || conceptThemes.Legacy),
      layout: {
        ...theme.layout,
        getComponentLayout: (<const Name extends string>(request: LayoutRequest<Name>) =>
          ThemeService.getComponentLayout({
            themeName,
            ...request,
          })) as Theme['layout']['getComponentLayout'],
      },
    }),
    [themeName, setThemeName],
  );
}

/** For a component that takes the theme as a prop. Others import `theme` itself. */
export function withTheme<Props extends { theme: ThemeProp }>(Component: ComponentType<Props>) {
  return function Themed(props: Omit<Props, 'theme'>) {
    const given = useTheme();
    return <Component {...(props as Props)} theme={given} />;
  };
}
