const LONGEST = 200;

/** Resolves when nothing that moves on the screen has to wait, or soon all the same. */
export const spareTime = (): Promise<unknown> =>
  new Promise((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(resolve, { timeout: LONGEST });
    else setTimeout(resolve, 0);
  });
