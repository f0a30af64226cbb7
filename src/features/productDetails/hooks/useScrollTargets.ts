import { type RefObject, useRef } from 'react';
import type { FrameHandle } from '../frame/ProductFrame';

/** Positions of the sections to which the page can scroll. */
export type ScrollTargets = Partial<Record<'reviews' | 'look', number>>;

/** Position data for the sections. */
export interface ScrollFacts {
  scrollTargets: RefObject<ScrollTargets>;
  /** Scrolls to another section. */
  goTo: (place: keyof ScrollTargets) => void;
}

export function useScrollTargets(): ScrollFacts & { frame: RefObject<FrameHandle | null> } {
  const frame = useRef<FrameHandle>(null);
  const scrollTargets = useRef<ScrollTargets>({});
  return {
    frame,
    scrollTargets,
    goTo: (place) => frame.current?.scrollTo(scrollTargets.current[place] ?? 0),
  };
}
