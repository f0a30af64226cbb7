import type { PropsWithChildren } from 'react';

export interface FoldingProps extends PropsWithChildren {
  isOpen: boolean;
  /** Expected height of content that is not drawn yet. */
  height?: number;
}
