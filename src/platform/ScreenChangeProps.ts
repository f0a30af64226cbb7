import type { ReactNode } from 'react';

interface StackRoute {
  key: string;
  name: string;
  params?: object;
}

/** A stack's data for its layout, as far as a change of screens needs it. */
export interface ScreenChangeProps {
  state: { index: number; routes: StackRoute[] };
  descriptors: Record<string, { options: { animation?: string } }>;
  /** The stack as it is to be drawn now. */
  children: ReactNode;
  /** Resolves once a screen can be rendered; undefined if it already can. */
  whenReady: (name: string, params?: object) => Promise<void> | undefined;
}
