import { AppState } from 'react-native';

const LONGEST = 200;

interface Need {
  /** Milliseconds that the work takes of a frame. */
  work?: number;
  /** Milliseconds after which it can wait no more. */
  longest?: number;
}

/** Resolves in idle time, so that animations don't stutter, or when `longest` is over. */
export const spareTime = ({ work = 0, longest = LONGEST }: Need = {}): Promise<void> =>
  new Promise((resolve) => {
    // Nothing moves in the background, and Android stops all timers there.
    if (AppState.currentState === 'background') {
      resolve();
      return;
    }
    if (!('requestIdleCallback' in globalThis)) {
      setTimeout(resolve, 0);
      return;
    }
    const end = performance.now() + longest;
    const look = (time?: IdleDeadline): void => {
      const left = end - performance.now();
      if (left <= 0 || (time && time.timeRemaining() >= work)) resolve();
      else requestIdleCallback(look, { timeout: left });
    };
    look();
  });
