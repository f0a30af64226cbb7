import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useInViewport } from '@/platform/Viewport';
import { useInFront } from './useIsVisible';

/**
 * Tells once that half of a view has come into sight. Tabs in the background are drawn, but not seen. Each view that is
 * still watched costs every frame of a page.
 */
export function useSeen(view: RefObject<View | null>, onSeen: () => void, isWatching = true): void {
  const look = (isVisible: boolean, stop: () => void) => {
    if (!isVisible) return;
    stop();
    onSeen();
  };
  const isInFront = useInFront(isWatching);
  useInViewport(view, look, isWatching && isInFront);
}
