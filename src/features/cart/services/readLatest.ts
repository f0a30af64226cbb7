import { pause } from '@/platform/pause';

/** Time until a back end surely shows a change. */
const LATE_CHANGE_MS = 1500;

/** Reads what was just changed, and once more if the first answer doesn't show the change yet. */
export async function readLatest<Answer>(
  read: () => Promise<Answer>,
  isLatest: (answer: Answer) => boolean,
): Promise<Answer> {
  const answer = await read();
  if (isLatest(answer)) return answer;
  await pause(LATE_CHANGE_MS);
  return read();
}
