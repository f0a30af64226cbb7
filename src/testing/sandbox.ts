import { tokensOf } from '../../sandbox/people/tokens';
import { createSandbox, type Sandbox } from '../../sandbox/program';
import type { SideCall } from '../../sandbox/sideCalls';
import { outside } from './setup';

/** The sandbox of the running test. It receives every HTTP request of the app, without a port. */
export let sandbox: Sandbox;

/** Requests without a response yet. */
export let openCalls: Set<Request>;

const readToken = ({ headers }: Request): string =>
  headers.get('access_token') ?? headers.get('authorization')?.replace('Bearer ', '') ?? '';

outside.renew = () => {
  const formerTokens = sandbox && tokensOf(sandbox.shared);
  const newSandbox = createSandbox();
  const open = new Set<Request>();
  const fetch = async (request: Request) => {
    // Left over from the last test. A refusal would end the session of this one.
    if (formerTokens?.hasIssued(readToken(request))) throw new TypeError('Failed to fetch');
    open.add(request);
    try {
      return await newSandbox.fetch(request);
    } finally {
      open.delete(request);
    }
  };
  sandbox = { ...newSandbox, fetch };
  openCalls = open;
};
outside.renew();
outside.check = () => {
  const { gaps } = sandbox.shared;
  if (gaps.size > 0) throw new Error([...gaps].join('\n'));
};
outside.answer = (request) => sandbox.fetch(request);

/** Lets calls answer that fail in tests, because the app can do without them. */
export const need = (...calls: SideCall[]): void =>
  sandbox.shared.steer('commerce', { switches: Object.fromEntries(calls.map((call) => [call, 'on'])) });

/** Lets services say another text in place of one, for what they never say here by themselves. Gives what ends it. */
export function reword(text: string, replacement: string): () => void {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    return new Response((await answer.text()).replaceAll(text, replacement) || null, answer);
  };
  return () => {
    sandbox.fetch = fetch;
  };
}

/**
 * Lets services answer with this to calls that have these words in their address or body. They also do what was asked
 * for if `isDone` is true. Gives what ends it.
 */
export function answerWith(words: string, answer: object, status = 200, isDone = false): () => void {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    if (!`${request.url} ${await request.clone().text()}`.includes(words)) return fetch(request);
    if (isDone) await fetch(request);
    return Response.json(answer, { status });
  };
  return () => {
    sandbox.fetch = fetch;
  };
}
