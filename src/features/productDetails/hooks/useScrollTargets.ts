import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import { useScrollToPart } from '@/features/content/scroll/useScrollToPart';

/** The sections to which the page can scroll. */
export type ScrollTargets = Partial<Record<'reviews' | 'look', View | null>>;

export interface ScrollFacts {
  scrollTargets: RefObject<ScrollTargets>;
  /** Scrolls to another section. */
  goTo: (place: keyof ScrollTargets) => void;
}

export function useScrollTargets() {
  const { page: list, bringUp } = useScrollToPart();
  const scrollTargets = useRef<ScrollTargets>({});
  const goTo: ScrollFacts['goTo'] = (place) => bringUp(scrollTargets.current[place] ?? null);
  return { list, scrollTargets, goTo };
}
