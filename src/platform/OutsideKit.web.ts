import { sendEntry } from './browser/sendEvent';
import type { HostKits, KitCall } from './HostModules';

/** The browser simulates all kits. */
export const hasKit = (_kit: keyof HostKits): boolean => true;

const TIMEOUT_MS = 10_000;

/** Asks a kit of another company, as in a phone's host app. */
export async function askKit<Answer>(...[kit, operation, ...facts]: KitCall): Promise<Answer> {
  const answer = await fetch(`/svc/kits/${kit}`, {
    method: 'POST',
    signal: AbortSignal.timeout(TIMEOUT_MS),
    body: JSON.stringify({ operation, facts }),
  });
  if (!answer.ok) throw new Error(`${kit} did not answer`);
  return (await answer.json()) as Answer;
}

/** Sends data to a kit. Nobody waits for it, and its failures are ignored. */
export const tellKit = (...[kit, operation, ...facts]: KitCall): void => sendEntry({ kit, operation, facts });
