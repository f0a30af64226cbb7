import { changeQueue } from '@/utils/changeQueue';
import { withTimeout } from '@/utils/withTimeout';

/** A browser has six connections to one host, and the shop needs most of them. */
const MAX_REQUESTS = 2;

const waitingRequests: (() => void)[] = [];
let runningCount = 0;

async function runWhenFree<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  if (runningCount === MAX_REQUESTS) await new Promise<void>((begin) => waitingRequests.push(begin));
  else runningCount += 1;
  try {
    return await request();
  } finally {
    const startNext = waitingRequests.shift();
    if (startNext) startNext();
    else runningCount -= 1;
  }
}

/**
 * Sends at most two requests to the engine at a time. Callers wait no longer than `timeout`; a request whose time
 * runs out in the queue is never sent.
 */
export function queueRequest<Answer>(
  timeout: number,
  request: (timeLeft: number) => Promise<Answer>,
): Promise<Answer> {
  const end = Date.now() + timeout;
  const answer = runWhenFree(async () => {
    const timeLeft = end - Date.now();
    if (timeLeft <= 0) throw new Error('The engine had no time for the request');
    return request(timeLeft);
  });
  return withTimeout(timeout, answer);
}

/** Events without an answer are sent one by one. */
export const queueReport = changeQueue();
