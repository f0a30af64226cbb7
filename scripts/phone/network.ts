import type { Sandbox } from '../../sandbox/program';

/** The address under which a phone here reaches the sandbox. No other host answers. */
export const SANDBOX = 'http://sandbox.test';

export interface Call {
  method: string;
  url: string;
  headers?: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer>;
}

export interface Answer {
  status: number;
  headers: Record<string, string>;
  /** The Set-Cookie lines. */
  cookies: string[];
  body: Buffer;
}

/** The phone's way to the outside: every call ends in the sandbox. */
export function connectTo(sandbox: Sandbox) {
  const jar = new Map<string, string>();
  const log: { call: Call; status: number }[] = [];

  /** A bare exchange: redirects and cookies are left to the caller. */
  async function exchange(call: Call): Promise<Answer> {
    if (!call.url.startsWith(`${SANDBOX}/`)) throw new Error(`No way to ${call.url}`);
    const { method, url, headers, body } = call;
    const hasBody = !/^(GET|HEAD)$/i.test(method);
    const answer = await sandbox.fetch(
      new Request(url, { method, headers, body: hasBody ? body : undefined }),
    );
    const bytes = Buffer.from(await answer.arrayBuffer());
    log.push({ call, status: answer.status });
    return {
      status: answer.status,
      headers: Object.fromEntries(answer.headers),
      cookies: answer.headers.getSetCookie(),
      body: bytes,
    };
  }

  /** An exchange with the phone's own cookies. */
  async function exchangeWithCookies(call: Call): Promise<Answer> {
    const cookie = [...jar].map((pair) => pair.join('=')).join('; ');
    const answer = await exchange({ ...call, headers: { ...call.headers, cookie } });
    for (const line of answer.cookies) {
      const [, name, value] = /^([^=]+)=([^;]*)/.exec(line) ?? [];
      if (name) jar.set(name, value);
    }
    return answer;
  }

  return { log, exchange, exchangeWithCookies };
}

export type Network = ReturnType<typeof connectTo>;
