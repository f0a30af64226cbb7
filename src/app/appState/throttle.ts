/** Runs at once; calls that follow within that many milliseconds become one more run at their end. */
export function throttle(milliseconds: number, run: () => Promise<void>): () => Promise<void> {
  let isResting = false;
  let isQueued = false;
  const start = (): Promise<void> => {
    isResting = true;
    isQueued = false;
    setTimeout(() => {
      isResting = false;
      if (isQueued) start();
    }, milliseconds);
    return run();
  };
  return async () => {
    if (isResting) isQueued = true;
    else await start();
  };
}
