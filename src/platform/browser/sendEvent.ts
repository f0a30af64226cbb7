import { spareTime } from '../spareTime';

const TIMEOUT_MS = 10_000;
/** Sending makes scrolling stutter, so events wait until the page is idle. */
const IDLE = { workMs: 10, timeoutMs: 3000 };
/** Bytes that a page may still send while it is being closed. */
const MAX_CLOSING_BYTES = 60_000;

/** An event in the app's form, or in that of another company's kit. */
type Entry = { kind: string; payload: unknown } | { kit: string; operation: string; facts: unknown[] };

let waitingEntries: (Entry & { at: number })[] = [];
let isSending = false;

async function send(): Promise<void> {
  const body = JSON.stringify(waitingEntries);
  waitingEntries = [];
  const keepalive = body.length < MAX_CLOSING_BYTES;
  await fetch('/svc/events', { method: 'POST', keepalive, signal: AbortSignal.timeout(TIMEOUT_MS), body });
}

/** Browsers have few connections to a host, so a dead service must not block those of the shop. */
async function sendAll(): Promise<void> {
  if (isSending) return;
  isSending = true;
  while (waitingEntries.length > 0) {
    await spareTime(IDLE);
    await send().catch(() => {});
  }
  isSending = false;
}

globalThis.addEventListener?.('pagehide', () => {
  if (waitingEntries.length > 0) send().catch(() => {});
});

/** Hands it to the sandbox, which shows it in its panel. */
export function sendEntry(entry: Entry): void {
  waitingEntries.push({ ...entry, at: Date.now() });
  sendAll();
}

export const sendEvent = (kind: string, payload: unknown): void => sendEntry({ kind, payload });
