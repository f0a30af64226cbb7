/** Runs the work after the next frame, which measuring would delay. */
export const afterFrame = (work: () => void): void => {
  requestAnimationFrame(() => setTimeout(work));
};
