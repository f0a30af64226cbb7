import { changeQueue } from '@/utils/changeQueue';

/**
 * Runs one change of the basket at a time. Each finds in the store the cart that the one before it has left, so that
 * it names the right lines and the right version, and no late answer brings an older cart back.
 */
export const changeCart = changeQueue();
