import type { PropsWithChildren } from 'react';

/** The page of a tab. Phones take it away while another one is in front. */
export const TabPage = ({ children }: PropsWithChildren<{ isInFront: boolean }>) => children;
