import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useInViewport } from '@/platform/Viewport';

/** Tells once that half of a view has come into sight. Each view that is still watched costs every frame of a page. */
export function useSeen(view: RefObject<View | null>, onSeen: () => void, isWatching = true): void {
  const look = (isVisible: boolean, stop: () => void) => {
    if (!isVisible) return;
    stop();
    onSeen();
  };
  useInViewport(view, look, isWatching);
}
