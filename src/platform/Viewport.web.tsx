import { type PropsWithChildren, type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

/** Around a list whose content wants to know when it comes into view. A browser watches by itself. */
export const ViewportTracker = ({ children }: PropsWithChildren) => children;

/** Tells when half of a view has come into sight, and when it has gone. */
export function useInViewport(
  view: RefObject<View | null>,
  onChange: (isVisible: boolean) => void,
  isWatching = true,
): void {
  const change = useEffectEvent(onChange);
  useEffect(() => {
    if (!isWatching || !view.current) return;
    const observer = new IntersectionObserver(([{ isIntersecting }]) => change(isIntersecting), {
      threshold: 0.5,
    });
    observer.observe(view.current as unknown as Element);
    return () => observer.disconnect();
  }, [view, isWatching]);
}
