/** Tells whether the device is set to less motion. Read each time, because it may change. */
export const prefersReducedMotion = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;
