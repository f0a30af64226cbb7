import type { MiddlewareHandler } from 'hono';
import type { SandboxEnv } from './service';
import { worldState } from './world';

/**
 * Lists and records that show a change only later, as those of most shops do: the first read after a change is answered
 * as before it.
 */
const LATE_READS = [/\/addresses$/];

/** Later reads show the change, even if nobody has read meanwhile. */
const LONGEST_DELAY_MS = 10_000;

interface Answer {
  text: string;
  /** When something was changed since this answer. */
  changedAt: number;
}

const answersOf = worldState('last answers', () => new Map<string, Answer>());

export const answerLate: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next();
  if (!c.res.ok) return;
  const answers = answersOf(c.var.world);
  if (c.req.method !== 'GET') {
    for (const answer of answers.values()) answer.changedAt = Date.now();
    return;
  }
  if (!LATE_READS.some((path) => path.test(c.req.path))) return;
  const { access_token, authorization } = c.req.header();
  const call = `${c.req.url} ${access_token ?? authorization}`;
  const earlier = answers.get(call);
  const text = await c.res.clone().text();
  answers.set(call, { text, changedAt: 0 });
  if (earlier && Date.now() - earlier.changedAt < LONGEST_DELAY_MS) c.res = new Response(earlier.text, c.res);
};
