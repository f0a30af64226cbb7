import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

/** Milliseconds that a modal may take to close. One that is removed with its page never reports its end. */
const LEAVING = 700;

/** Modals over the same screen or the same modal, of which an iPhone shows one at a time. */
function makeGround() {
  let shown: object | undefined;
  const waiting = new Map<object, () => void>();
  let onChange = (_isCovered: boolean) => {};

  function goOn(): void {
    const [next] = waiting;
    if (shown || !next) {
      onChange(shown !== undefined);
      return;
    }
    const [turn, show] = next;
    waiting.delete(turn);
    shown = turn;
    show();
    onChange(true);
  }
  return {
    watch(listener: typeof onChange): void {
      onChange = listener;
    },
    ask(turn: object, show: () => void): void {
      waiting.set(turn, show);
      goOn();
    },
    isShown: (turn: object): boolean => turn === shown,
    end(turn: object | undefined): void {
      if (!turn) return;
      waiting.delete(turn);
      if (turn !== shown) return;
      shown = undefined;
      goOn();
    },
  };
}

const Ground = createContext(makeGround());

type GroundOf = ReturnType<typeof makeGround>;

/** The queue for modals that open from another modal. */
export const ModalGround = ({ ground, children }: { ground: GroundOf; children: ReactNode }) => (
  <Ground.Provider value={ground}>{children}</Ground.Provider>
);

/**
 * Tells whether a modal may open now. An iPhone loses a modal that opens while another one is open or closing, so
 * each waits for the end of the last. It also mixes up two that close at once, so the lower one closes after the
 * upper.
 */
export function useModalTurn(isWanted: boolean) {
  const ground = useContext(Ground);
  const [own] = useState(makeGround);
  const shown = useRef<object>(undefined);
  const [hasTurn, setTurn] = useState(false);
  const [isCovered, setCovered] = useState(false);
  useEffect(() => own.watch(setCovered), [own]);
  const isHeld = Platform.OS === 'ios' && (isWanted || isCovered);
  useEffect(() => {
    if (!isHeld) return;
    const turn = {};
    ground.ask(turn, () => {
      shown.current = turn;
      setTurn(true);
    });
    return () => {
      setTurn(false);
      if (ground.isShown(turn)) setTimeout(() => ground.end(turn), LEAVING);
      else ground.end(turn);
    };
  }, [isHeld, ground]);
  return {
    isTurn: Platform.OS === 'ios' ? isHeld && hasTurn : isWanted,
    onGone: () => ground.end(shown.current),
    ground: own,
  };
}
