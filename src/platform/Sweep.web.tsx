import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SweepProps } from './SweepProps';

const at = (x: number) => ({ transform: `translateX(${x}px)` });

/** A view that moves sideways again and again. The browser moves it, which costs the scripts nothing. */
export function Sweep({ from, to, duration, ...view }: SweepProps) {
  const moved = useRef<View>(null);
  useLayoutEffect(() => {
    const element = moved.current as unknown as HTMLElement;
    const run = element.animate([at(from), at(to)], { duration, iterations: Number.POSITIVE_INFINITY });
    // Keeps sweeps in step that were rendered at different times.
    run.startTime = 0;
    return () => {
      run.finished.catch(() => {});
      run.cancel();
    };
  }, [from, to, duration]);
  return <View ref={moved} {...view} />;
}
