import { useEffect } from 'react';

function themeColour(): HTMLMetaElement {
  const known = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (known) return known;
  const made = document.createElement('meta');
  made.name = 'theme-color';
  document.head.append(made);
  return made;
}

/** A phone's browser paints its own bar in the page's theme colour. */
export function SystemBar({ color }: { color?: string; isDark: boolean }) {
  useEffect(() => {
    if (color) themeColour().content = color;
  }, [color]);
  return null;
}
