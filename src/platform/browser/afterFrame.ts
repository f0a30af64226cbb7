/** The frame comes first: what the work measures would hold it up. */
export const afterFrame = (work: () => void): void => {
  requestAnimationFrame(() => setTimeout(work));
};
