import { pause } from '@/platform/pause';

/** Before each check: a back end may accept a request and carry it out later. */
const DELAYS_MS = [0, 1500, 4000, 10_000];

/** Polls until the request is done. Returns undefined if every check failed. */
export async function pollUntil<Answer>(
  load: () => Promise<Answer>,
  isDone: (answer: Answer) => boolean,
  tries = 3,
): Promise<Answer | undefined> {
  let answer: Answer | undefined;
  for (const delay of DELAYS_MS.slice(0, tries)) {
    await pause(delay);
    answer = await load().catch(() => answer);
    if (answer !== undefined && isDone(answer)) break;
  }
  return answer;
}
