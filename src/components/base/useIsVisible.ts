import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { useInViewport } from '@/platform/Viewport';

/** True when the surrounding screen is in front, or when there is none. Only followed while `isWatching`. */
export function useInFront(isWatching = true): boolean {
  const navigation = useContext(NavigationContext);
  const [isInFront, setInFront] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (!navigation || !isWatching) return;
    setInFront(navigation.isFocused());
    const ends = [
      navigation.addListener('focus', () => setInFront(true)),
      navigation.addListener('blur', () => setInFront(false)),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [navigation, isWatching]);
  return isInFront;
}

/** True while the shopper can see the view, so that animations can rest otherwise. */
export function useIsVisible(view: RefObject<View | null>): boolean {
  const [isInView, setInView] = useState(false);
  const isInFront = useInFront();
  useInViewport(view, (isVisible) => setInView(isVisible));
  return isInView && isInFront;
}
