import { changeQueue } from '@/utils/changeQueue';
import { latestOnly } from '@/utils/latestOnly';

const begin = latestOnly();

/** What a sign-in or a renewal ends with whose shopper has left, or has begun another one. */
export class SessionChanged extends Error {}

/**
 * Begun by a sign-in, a sign-out and a renewal, and by whoever leaves a sign-in that is still being sent. What it
 * gives ends an answer that comes after another of them has begun.
 */
export function beginSession(): () => void {
  const isCurrent = begin();
  return () => {
    if (!isCurrent()) throw new SessionChanged('The session has changed since');
  };
}

/**
 * Reads and changes the kept session one after another, so that a late answer looks at who shops now and never
 * at a session that is still being written.
 */
export const inSession = changeQueue();
