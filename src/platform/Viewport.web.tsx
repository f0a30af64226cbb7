import { type PropsWithChildren, type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

/** Around a list whose content wants to know when it comes into view. A browser watches by itself. */
export const ViewportTracker = ({ children }: PropsWithChildren) => children;

/** Half of a view, and not for every frame of a moving page: milliseconds between two looks. */
const LOOK = { threshold: 0.5, delay: 150 };

/** Tells when half of a view has come into sight, and when it has gone, until whoever listens has enough. */
export function useInViewport(
  view: RefObject<View | null>,
  onChange: (isVisible: boolean, stop: () => void) => void,
  isWatching = true,
): void {
  const change = useEffectEvent(onChange);
  useEffect(() => {
    if (!isWatching || !view.current) return;
    const observer = new IntersectionObserver(([{ isIntersecting }]) => change(isIntersecting, stop), LOOK);
    const stop = () => observer.disconnect();
    observer.observe(view.current as unknown as Element);
    return stop;
  }, [view, isWatching]);
}
