import { sendEntry } from './browser/sendEvent';
import type { HostKits, KitCall } from './HostModules';

/** A browser stands in for all of them. */
export const hasKit = (_kit: keyof HostKits): boolean => true;

const PATIENCE = 10_000;

/** Asks a kit of another company, such as a phone's host app carries. */
export async function askKit<Answer>(...[kit, operation, ...facts]: KitCall): Promise<Answer> {
  const answer = await fetch(`/svc/kits/${kit}`, {
    method: 'POST',
    signal: AbortSignal.timeout(PATIENCE),
    body: JSON.stringify({ operation, facts }),
  });
  if (!answer.ok) throw new Error(`${kit} did not answer`);
  return (await answer.json()) as Answer;
}

/** Tells a kit something. Nobody waits, and what one kit does with it harms nobody. */
export const tellKit = (...[kit, operation, ...facts]: KitCall): void => sendEntry({ kit, operation, facts });
