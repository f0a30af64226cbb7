import type { Sandbox } from '../../sandbox/program';

/** The sandbox's address on the simulated phone, which can't reach any other host. */
export const SANDBOX = 'http://sandbox.test';

export interface Call {
  method: string;
  url: string;
  headers?: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer> | FormData;
}

export interface Answer {
  status: number;
  headers: Record<string, string>;
  /** The Set-Cookie lines. */
  cookies: string[];
  body: Buffer;
}

/** The phone's network: every request goes to the sandbox. */
export function connectTo(sandbox: Sandbox) {
  const jar = new Map<string, string>();
  const log: { call: Call; status: number }[] = [];

  /** Sends a request without following redirects or storing cookies. */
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

  /** Sends a request with the phone's cookies, and stores new ones. */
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
