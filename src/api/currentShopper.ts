import { providedLater } from '@/utils/providedLater';

/** Whose session it is, as the store knows it; nothing for a guest. */
export const currentShopper = providedLater<() => string>();
