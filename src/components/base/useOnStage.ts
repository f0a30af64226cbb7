import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { useInViewport } from '@/platform/Viewport';

/** Whether the screen around is the one in front; always so where there is none. */
export function useInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const [isInFront, setInFront] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (!navigation) return;
    setInFront(navigation.isFocused());
    const ends = [
      navigation.addListener('focus', () => setInFront(true)),
      navigation.addListener('blur', () => setInFront(false)),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [navigation]);
  return isInFront;
}

/**
 * Whether the shopper can see it: what moves by itself rests while nobody looks. Where the place on the page does not
 * matter, only the screen counts.
 */
export function useOnStage(view: RefObject<View | null>, isPlaceWatched = true): boolean {
  const [isInView, setInView] = useState(!isPlaceWatched);
  const isInFront = useInFront();
  useInViewport(view, setInView, isPlaceWatched);
  return isInView && isInFront;
}
