import type { ReactNode } from 'react';

/** Browsers have no trouble with several modals. */
export const ModalQueue = ({ children }: { queue: undefined; children: ReactNode }) => children;

export const useModalTurn = (isWanted: boolean) => ({
  isTurn: isWanted,
  onGone: () => {},
  queue: undefined,
});
