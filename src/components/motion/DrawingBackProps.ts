import type { PropsWithChildren } from 'react';

export type DrawingBackProps = PropsWithChildren<{ isAway: boolean }>;

/** No words beside a sign are wider. */
export const LONGEST = 200;
/** Milliseconds. */
export const MOVE = 120;
