import type { PropsWithChildren } from 'react';

export type DrawingBackProps = PropsWithChildren<{ isAway: boolean }>;
