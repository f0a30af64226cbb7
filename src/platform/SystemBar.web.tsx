import { useEffect } from 'react';

function themeColour(): HTMLMetaElement {
  const currentTag = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (currentTag) return currentTag;
  const newTag = document.createElement('meta');
  newTag.name = 'theme-color';
  document.head.append(newTag);
  return newTag;
}

/** A phone's browser paints its own bar in the page's theme colour. */
export function SystemBar({ color }: { color?: string; isDark: boolean }) {
  useEffect(() => {
    if (color) themeColour().content = color;
  }, [color]);
  return null;
}
