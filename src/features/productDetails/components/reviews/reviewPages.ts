/** How many more are shown at each press. */
const STEP = 5;

/** How many reviews stand on the page after a press: some more, in the end all, and then the first one alone. */
export const nextShown = (shown: number, all: number): number =>
  shown >= all ? 1 : Math.min(all, shown + STEP);
