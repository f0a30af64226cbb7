import { changeQueue } from '@/utils/changeQueue';

/** Thrown for responses that arrive after a sign-out or a newer sign-in. */
export class SessionChanged extends Error {}

let changes = 0;

/** Returns a check that throws once the session has changed, because responses for the former one are of no use. */
export function guardSession(): () => void {
  const changesAtStart = changes;
  return () => {
    if (changesAtStart !== changes) throw new SessionChanged('The session has changed since');
  };
}

/** Makes every running sign-in and renewal fail with `SessionChanged`. */
export function cancelSessionRequests(): void {
  changes += 1;
}

/** Reads and changes the stored session one by one, so that a late response never sees a half-written session. */
export const withSessionLock = changeQueue();

let ending: Promise<unknown> = Promise.resolve();
let lastSignIn: Promise<unknown> = Promise.resolve();

/** The end of the last session. A new sign-in waits for it, because the last steps would clear the new session too. */
export const endOfSession = {
  track(end: Promise<unknown>): void {
    ending = end.catch(() => {});
  },
  wait: (): Promise<unknown> => ending,
};

/**
 * Requests a session and stores it. Once another sign-in has begun, success and failure are both ignored. A renewal waits
 * for a running sign-in: a new password may have ended the session that it would renew.
 */
export async function openSession<Response, Session>(
  request: () => Promise<Response>,
  save: (response: Response) => Promise<Session>,
  isRenewal = false,
): Promise<Session> {
  await (isRenewal ? lastSignIn : ending);
  if (!isRenewal) cancelSessionRequests();
  const throwIfChanged = guardSession();
  const saveResponse = (response: Response) =>
    withSessionLock(() => {
      throwIfChanged();
      return save(response);
    });
  const session = request().finally(throwIfChanged).then(saveResponse);
  if (!isRenewal) lastSignIn = session.catch(() => {});
  return session;
}
