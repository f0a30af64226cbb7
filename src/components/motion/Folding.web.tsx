import { startTransition, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { prefersReducedMotion } from '@/platform/browser/prefersReducedMotion';
import type { FoldingProps } from './FoldingProps';

type Phase = 'open' | 'moving' | 'folded';

const GLIDE = { duration: 200, easing: 'cubic-bezier(0.2, 0, 0, 1)', fill: 'both' } as const;

const isStill = (): boolean => !Element.prototype.animate || prefersReducedMotion();

/**
 * A container that fills the screen stays, and only its children move, except those with a fixed position.
 */
function getMovingParts(element: Element): Element[] {
  const { position, flexGrow, willChange, overflowY } = getComputedStyle(element);
  if (position === 'absolute') return [];
  const isWhole = flexGrow === '0' || willChange === 'transform' || overflowY !== 'visible';
  return isWhole ? [element] : [...element.children].flatMap(getMovingParts);
}

/** Moves everything below by the height of the content, which appears or disappears beneath. */
function glide(frame: HTMLElement, isOpen: boolean): Animation[] {
  const content = frame.firstElementChild!;
  const { top, height } = content.getBoundingClientRect();
  if (top + height < 0 || top > innerHeight) return [];
  const below: Element[] = [];
  for (let next = frame.nextElementSibling; next; next = next.nextElementSibling) {
    if (next.getBoundingClientRect().top > innerHeight) break;
    below.push(...getMovingParts(next));
  }
  const way = (from: string, to: string) => (isOpen ? [from, to] : [to, from]);
  // Measuring comes first: reading the layout after a change would compute it again.
  const transform = way('none', `translateY(${height}px)`);
  return [
    content.animate({ opacity: way('0', '1') }, GLIDE),
    ...below.map((moved) => moved.animate({ transform }, GLIDE)),
  ];
}

/**
 * Opens and closes its content, and the content below glides along. The page is laid out once instead of for every
 * frame, which would make scrolling stutter.
 */
export function Folding({ isOpen, children }: FoldingProps) {
  const frame = useRef<View>(null);
  const moves = useRef<Animation[]>([]);
  const rest: Phase = isOpen ? 'open' : 'folded';
  const [phase, setPhase] = useState<Phase>(rest);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    setPhase(isStill() ? rest : 'moving');
  }

  useLayoutEffect(() => {
    if (phase !== 'moving') return;
    if (moves.current.length > 0) for (const move of moves.current) move.reverse();
    else moves.current = glide(frame.current as unknown as HTMLElement, isOpen);
    let isLatest = true;
    Promise.all(moves.current.map(({ finished }) => finished)).then(
      () => isLatest && startTransition(() => setPhase(rest)),
      () => {},
    );
    return () => {
      isLatest = false;
    };
  }, [phase, rest, isOpen]);

  useLayoutEffect(() => {
    if (phase === 'moving') return;
    for (const move of moves.current) move.cancel();
    moves.current = [];
  }, [phase]);

  return (
    <View ref={frame} style={styles[phase]}>
      <View>{children}</View>
    </View>
  );
}

const styles: Record<Phase, StyleProp<ViewStyle>> = StyleSheet.create({
  open: {},
  moving: { height: 0 },
  // Keyboard and screen readers skip hidden content.
  folded: { display: 'none' },
});
