import { type PropsWithChildren, useEffect } from 'react';
import { Focus } from './Focus';

const whole = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;

/** The page of a tab. Behind another one it stays as it was, but the keyboard can't reach it. */
export function TabPage({ isInFront, children }: PropsWithChildren<{ isInFront: boolean }>) {
  useEffect(() => {
    if (isInFront) Focus.settle();
  }, [isInFront]);
  return (
    <div inert={!isInFront} style={whole}>
      {children}
    </div>
  );
}
