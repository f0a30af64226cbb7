import { createContext, type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { currentThemeId } from '@/config/conceptThemes';

interface ThemeContextValue {
  themeName: string;
  setThemeName: (name: string) => void;
}

const ThemeContext = createContext<ThemeContextValue | undefined>(undefined);

/** Around every screen. Nothing below is drawn before there is a theme. */
export function ThemeContextProvider({ children }: PropsWithChildren) {
  const [themeName, setThemeName] = useState<string>(currentThemeId);
  useEffect(() => setThemeName(currentThemeId()), []);
  const value = useMemo(() => ({ themeName, setThemeName }), [themeName]);
  return themeName ? <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider> : null;
}
