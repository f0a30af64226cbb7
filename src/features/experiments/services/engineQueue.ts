import { changeQueue } from '@/utils/changeQueue';
import { withTimeout } from '@/utils/withTimeout';

/** A browser has six connections to one host, and the shop needs most of them. */
const MOST_QUESTIONS = 2;

const waiting: (() => void)[] = [];
let underWay = 0;

async function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  if (underWay === MOST_QUESTIONS) await new Promise<void>((begin) => waiting.push(begin));
  else underWay += 1;
  try {
    return await ask();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else underWay -= 1;
  }
}

/**
 * Sends at most two questions to the engine at a time. Callers wait no longer than `timeout`; a question whose time
 * runs out in the queue is never sent.
 */
export function askInQueue<Answer>(
  timeout: number,
  ask: (timeLeft: number) => Promise<Answer>,
): Promise<Answer> {
  const end = Date.now() + timeout;
  const answer = inTurn(async () => {
    const timeLeft = end - Date.now();
    if (timeLeft <= 0) throw new Error('The engine had no time for the question');
    return ask(timeLeft);
  });
  return withTimeout(timeout, answer);
}

/** Events without an answer are sent one by one. */
export const tellInQueue = changeQueue();
