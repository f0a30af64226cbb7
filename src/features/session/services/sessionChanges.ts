import { changeQueue } from '@/utils/changeQueue';

/** What an answer ends with that comes after the shopper has left, or has begun to sign in anew. */
export class SessionChanged extends Error {}

let changes = 0;

/** What it gives fails once another session has begun: the answers to this one are nobody's then. */
export function sameSession(): () => void {
  const known = changes;
  return () => {
    if (known !== changes) throw new SessionChanged('The session has changed since');
  };
}

/** Called by a sign-in, a sign-out and a renewal, and by whoever leaves a sign-in that is still being sent. */
export function beginSession(): () => void {
  changes += 1;
  return sameSession();
}

/**
 * Reads and changes the kept session one after another, so that a late answer looks at who shops now and never
 * at a session that is still being written.
 */
export const inSession = changeQueue();
