import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

/** Milliseconds that a modal may take to close. One that is removed with its page never reports its end. */
const CLOSING_MS = 700;

/** Modals over the same screen or the same modal, of which an iPhone shows one at a time. */
function makeQueue() {
  let openTurn: object | undefined;
  const waiting = new Map<object, () => void>();
  let onChange = (_isCovered: boolean) => {};

  function showNext(): void {
    const [next] = waiting;
    if (openTurn || !next) {
      onChange(openTurn !== undefined);
      return;
    }
    const [turn, show] = next;
    waiting.delete(turn);
    openTurn = turn;
    show();
    onChange(true);
  }
  return {
    watch(listener: typeof onChange): void {
      onChange = listener;
    },
    ask(turn: object, show: () => void): void {
      waiting.set(turn, show);
      showNext();
    },
    isShown: (turn: object): boolean => turn === openTurn,
    end(turn: object | undefined): void {
      if (!turn) return;
      waiting.delete(turn);
      if (turn !== openTurn) return;
      openTurn = undefined;
      showNext();
    },
  };
}

const QueueContext = createContext(makeQueue());

type Queue = ReturnType<typeof makeQueue>;

/** The queue for modals that open from another modal. */
export const ModalQueue = ({ queue, children }: { queue: Queue; children: ReactNode }) => (
  <QueueContext.Provider value={queue}>{children}</QueueContext.Provider>
);

/**
 * Tells whether a modal may open now. An iPhone loses a modal that opens while another one is open or closing, so
 * each waits for the end of the last. It also mixes up two that close at once, so the lower one closes after the
 * upper.
 */
export function useModalTurn(isWanted: boolean) {
  const queue = useContext(QueueContext);
  const [ownQueue] = useState(makeQueue);
  const lastTurn = useRef<object>(undefined);
  const [hasTurn, setTurn] = useState(false);
  const [isCovered, setCovered] = useState(false);
  useEffect(() => ownQueue.watch(setCovered), [ownQueue]);
  const isHeld = Platform.OS === 'ios' && (isWanted || isCovered);
  useEffect(() => {
    if (!isHeld) return;
    const turn = {};
    queue.ask(turn, () => {
      lastTurn.current = turn;
      setTurn(true);
    });
    return () => {
      setTurn(false);
      if (queue.isShown(turn)) setTimeout(() => queue.end(turn), CLOSING_MS);
      else queue.end(turn);
    };
  }, [isHeld, queue]);
  return {
    isTurn: Platform.OS === 'ios' ? isHeld && hasTurn : isWanted,
    onGone: () => queue.end(lastTurn.current),
    queue: ownQueue,
  };
}
