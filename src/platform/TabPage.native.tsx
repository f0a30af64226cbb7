import type { PropsWithChildren } from 'react';

/** The page of a tab. Phones hide it while another one is in front. */
export const TabPage = ({ children }: PropsWithChildren<{ isInFront: boolean }>) => children;
