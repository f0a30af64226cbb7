/** Runs at once; calls that follow within that many milliseconds become one more run at their end. */
export function atMostEvery(milliseconds: number, run: () => Promise<void>): () => Promise<void> {
  let isResting = false;
  let isAsked = false;
  const start = (): Promise<void> => {
    isResting = true;
    isAsked = false;
    setTimeout(() => {
      isResting = false;
      if (isAsked) start();
    }, milliseconds);
    return run();
  };
  return async () => {
    if (isResting) isAsked = true;
    else await start();
  };
}
