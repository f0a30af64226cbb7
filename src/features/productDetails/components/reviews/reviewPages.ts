/** Number of reviews that each press adds. */
const STEP = 5;

/** Number of visible reviews after a press: some more until all are shown, then only the first. */
export const nextShown = (shown: number, all: number): number =>
  shown >= all ? 1 : Math.min(all, shown + STEP);
