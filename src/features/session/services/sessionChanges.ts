import { changeQueue } from '@/utils/changeQueue';
import { latestOnly } from '@/utils/latestOnly';

/** Begun by a sign-in, a sign-out and a renewal. Tells a late answer that another of them came after it. */
export const beginSession = latestOnly();

/**
 * Reads and changes the kept session one after another, so that a late answer looks at who shops now and never
 * at a session that is still being written.
 */
export const inSession = changeQueue();
