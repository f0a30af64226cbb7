import { useEffect } from 'react';
import type { SystemBarProps } from './SystemBarProps';

function themeColour(): HTMLMetaElement {
  const known = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (known) return known;
  const made = document.createElement('meta');
  made.name = 'theme-color';
  document.head.append(made);
  return made;
}

/** A phone's browser paints its own bar in the page's theme colour. */
export function SystemBar({ color }: SystemBarProps) {
  useEffect(() => {
    if (color) themeColour().content = color;
  }, [color]);
  return null;
}

export const SystemBarFacts = {
  /** The page begins below the browser's bars. */
  coversApp: false,
  hasNotch: (): boolean => false,
  height: (): number => 0,
  measure: (): Promise<number> => Promise.resolve(0),
  setTranslucent(_isTranslucent: boolean): void {},
};
