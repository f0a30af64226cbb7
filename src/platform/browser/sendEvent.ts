import { spareTime } from '../spareTime';

const TIMEOUT_MS = 10_000;
/** Sending makes scrolling stutter, so events wait until the page is idle. */
const CALM = { work: 10, longest: 3000 };
/** Bytes that a page may still send while it is being closed. */
const LAST_WORDS = 60_000;

/** An event in the app's form, or in that of another company's kit. */
type Entry = { kind: string; payload: unknown } | { kit: string; operation: string; facts: unknown[] };

let waiting: (Entry & { at: number })[] = [];
let isSending = false;

async function send(): Promise<void> {
  const body = JSON.stringify(waiting);
  waiting = [];
  const keepalive = body.length < LAST_WORDS;
  await fetch('/svc/events', { method: 'POST', keepalive, signal: AbortSignal.timeout(TIMEOUT_MS), body });
}

/** Browsers have few connections to a host, so a dead service must not block those of the shop. */
async function sendAll(): Promise<void> {
  if (isSending) return;
  isSending = true;
  while (waiting.length > 0) {
    await spareTime(CALM);
    await send().catch(() => {});
  }
  isSending = false;
}

globalThis.addEventListener?.('pagehide', () => {
  if (waiting.length > 0) send().catch(() => {});
});

/** Hands it to the sandbox, which shows it in its panel. */
export function sendEntry(entry: Entry): void {
  waiting.push({ ...entry, at: Date.now() });
  sendAll();
}

export const sendEvent = (kind: string, payload: unknown): void => sendEntry({ kind, payload });
