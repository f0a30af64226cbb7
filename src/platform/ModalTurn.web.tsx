import type { ReactNode } from 'react';

/** Browsers have no trouble with several modals. */
export const ModalGround = ({ children }: { ground: undefined; children: ReactNode }) => children;

export const useModalTurn = (isWanted: boolean) => ({
  isTurn: isWanted,
  onGone: () => {},
  ground: undefined,
});
