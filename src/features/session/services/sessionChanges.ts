import { changeQueue } from '@/utils/changeQueue';

/** Thrown for answers that arrive after a sign-out or a newer sign-in. */
export class SessionChanged extends Error {}

let changes = 0;

/** Returns a check that throws once another session has begun, because answers for this one are then of no use. */
export function guardSession(): () => void {
  const changesAtStart = changes;
  return () => {
    if (changesAtStart !== changes) throw new SessionChanged('The session has changed since');
  };
}

/** Called by a sign-in, a sign-out and a renewal, and when a running sign-in is cancelled. */
export function beginSession(): () => void {
  changes += 1;
  return guardSession();
}

/** Reads and changes the stored session one by one, so that a late answer never sees a half-written session. */
export const withSessionLock = changeQueue();

/** Requests a session and stores it. Once another one has begun, success and failure are both ignored. */
export async function openSession<Answer, Session>(
  request: () => Promise<Answer>,
  save: (answer: Answer) => Promise<Session>,
): Promise<Session> {
  const throwIfChanged = beginSession();
  const answer = await request().finally(throwIfChanged);
  return withSessionLock(() => {
    throwIfChanged();
    return save(answer);
  });
}

let ending: Promise<unknown> = Promise.resolve();

/** The end of the last session. A new sign-in waits for it, because the last steps would clear the new session too. */
export const endOfSession = {
  track(end: Promise<unknown>): void {
    ending = end.catch(() => {});
  },
  wait: (): Promise<unknown> => ending,
};
