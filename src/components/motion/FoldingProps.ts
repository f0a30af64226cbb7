import type { PropsWithChildren } from 'react';

export interface FoldingProps extends PropsWithChildren {
  isOpen: boolean;
  /** Of content that has not been there yet, as far as it is known. */
  height?: number;
}
