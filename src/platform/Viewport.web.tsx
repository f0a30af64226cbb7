import { type PropsWithChildren, type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

/** Surrounds a list whose items want to know when they become visible. Browsers need nothing for it. */
export const ViewportTracker = ({ children }: PropsWithChildren) => children;

/** Half of a view must be visible. Checked at most every 150 milliseconds, not for every frame of a moving page. */
const LOOK = { threshold: 0.5, delay: 150 };

/** Calls back when half of a view becomes visible or hidden, until the listener stops. */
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
