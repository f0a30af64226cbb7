import { type RefObject, useRef } from 'react';
import type { FrameHandle } from '../frame/ProductFrame';

/** Where the sections begin in the column to which the page can scroll. */
export type Places = Partial<Record<'reviews' | 'look', number>>;

/** Position data for the sections. */
export interface PlaceFacts {
  places: RefObject<Places>;
  /** Scrolls to another section. */
  goTo: (place: keyof Places) => void;
}

export function usePlaces(): PlaceFacts & { frame: RefObject<FrameHandle | null> } {
  const frame = useRef<FrameHandle>(null);
  const places = useRef<Places>({});
  return {
    frame,
    places,
    goTo: (place) => frame.current?.scrollTo(places.current[place] ?? 0),
  };
}
