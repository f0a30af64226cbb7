import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import type { WheelTurned } from './WheelTypes';

/** The wheel over a view, and two fingers on a touchpad. The page beneath stays where it is. */
export function useWheel(view: RefObject<View | null>, onTurn: WheelTurned): void {
  const turn = useEffectEvent(onTurn);
  useEffect(() => {
    const node = view.current as unknown as HTMLElement | null;
    const follow = (event: WheelEvent) => {
      event.preventDefault();
      turn(event.deltaY, { x: event.clientX, y: event.clientY });
    };
    node?.addEventListener('wheel', follow, { passive: false });
    return () => node?.removeEventListener('wheel', follow);
  }, [view]);
}
