import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { prefersReducedMotion } from './browser/prefersReducedMotion';
import { Focus } from './Focus';
import { pause } from './pause';
import type { ScreenChangeProps } from './ScreenChangeProps';

/** Milliseconds after which a shopper sees that a screen's code is loading. */
const TIMEOUT_MS = 1000;

const whole = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;

type Stack = Pick<ScreenChangeProps, 'state' | 'descriptors' | 'children'>;

const topOf = ({ state }: Stack) => state.routes[state.index];
const has = ({ state }: Stack, key: string): boolean => state.routes.some((route) => route.key === key);
const isMoved = ({ descriptors }: Stack, key: string): boolean =>
  descriptors[key]?.options.animation !== 'none';

/** Direction of a change of screens; undefined for a replaced screen, which does not move. */
function directionOf(before: Stack, now: Stack): 'forward' | 'back' | undefined {
  const [previousTop, top] = [topOf(before).key, topOf(now).key];
  if (has(now, previousTop)) return has(before, top) || !isMoved(now, top) ? undefined : 'forward';
  return has(before, top) && isMoved(before, previousTop) ? 'back' : undefined;
}

/** The page's own styles say how the pictures of the old screen and of the new one slide. */
function slide(stack: HTMLElement, direction: string, draw: () => void): void {
  // Named only during the move, because a page may have one element of this name.
  stack.style.viewTransitionName = 'screen';
  document.documentElement.dataset.move = direction;
  const { ready, finished } = document.startViewTransition(() => flushSync(draw));
  // A change cut short by a newer one rejects, which is no failure.
  ready.catch(() => {});
  finished.finally(() => stack.style.removeProperty('view-transition-name'));
}

const isStill = (): boolean => !document.startViewTransition || prefersReducedMotion();

/** Around a stack's screens: the old one stays until the new one can be drawn, and then they slide. */
export function ScreenChange({ whenReady, ...now }: ScreenChangeProps) {
  const top = topOf(now);
  const [shownKey, setShownKey] = useState(top.key);
  const lastStack = useRef<Stack>(now);
  const stack = useRef<HTMLDivElement>(null);
  const isMoving = shownKey !== top.key;

  useLayoutEffect(() => {
    if (!isMoving) lastStack.current = now;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: one change for each screen that comes to the front
  useLayoutEffect(() => {
    if (!isMoving) return;
    let isCurrent = true;
    const draw = () => isCurrent && setShownKey(top.key);
    const direction = directionOf(lastStack.current, now);
    const change = () => {
      if (!isCurrent) return;
      if (direction && !isStill()) slide(stack.current!, direction, draw);
      else draw();
    };
    const code = whenReady(top.name, top.params);
    if (code) Promise.race([code, pause(TIMEOUT_MS)]).then(change);
    else change();
    return () => {
      isCurrent = false;
    };
  }, [top.key, isMoving]);

  const isFirst = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the focused element may have gone with the old screen
  useEffect(() => {
    if (!isFirst.current) Focus.settle();
    isFirst.current = false;
  }, [shownKey]);

  return (
    <div ref={stack} inert={isMoving} style={whole}>
      {isMoving ? lastStack.current.children : now.children}
    </div>
  );
}
