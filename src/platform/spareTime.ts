import { AppState } from 'react-native';

const TIMEOUT_MS = 200;

interface Need {
  /** Milliseconds that the work takes of a frame. */
  workMs?: number;
  /** Milliseconds after which it can wait no more. */
  timeoutMs?: number;
}

/** Resolves in idle time, so that animations don't stutter, or when `timeoutMs` is over. */
export const spareTime = ({ workMs = 0, timeoutMs = TIMEOUT_MS }: Need = {}): Promise<void> =>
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
    const end = performance.now() + timeoutMs;
    const look = (time?: IdleDeadline): void => {
      const remaining = end - performance.now();
      if (remaining <= 0 || (time && time.timeRemaining() >= workMs)) resolve();
      else requestIdleCallback(look, { timeout: remaining });
    };
    look();
  });
