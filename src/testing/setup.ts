import { cleanup, configure, getConfig } from '@testing-library/react';
import { afterEach, beforeEach, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { configuration } from '@/config/configuration';
import { loadErrorTexts } from '@/config/errorTexts';
import { dropNewMethods } from '../../scripts/phone/dropNewMethods';

dropNewMethods();
await loadErrorTexts();

// A machine that is busy is slow, not wrong.
const patience = { timeout: 8000 };
const { asyncWrapper } = getConfig();
const { setImmediate } = globalThis;
configure({
  asyncUtilTimeout: patience.timeout,
  async asyncWrapper(wait) {
    const found = await asyncWrapper(wait);
    // Buttons accept presses after React's late effects, which are queued by now.
    await new Promise((resolve) => setImmediate(resolve));
    return found;
  },
});
const { waitFor, waitUntil } = vi;
vi.waitFor = (check, options) => waitFor(check, options ?? patience);
vi.waitUntil = (check, options) => waitUntil(check, options ?? patience);

// The size of a phone, because rows draw only what is visible.
for (const [side, length] of Object.entries({ clientWidth: 390, clientHeight: 844 })) {
  Object.defineProperty(document.documentElement, side, { value: length });
}

/** The outside world. It puts itself in here when it is loaded: tests that send nothing need not do so. */
export const outside: { renew?: () => void; answer?: (request: Request) => Response | Promise<Response> } =
  {};

const toSandbox = async (input: RequestInfo | URL, init?: RequestInit) => {
  if (!outside.answer) await import('./sandbox');
  return outside.answer!(new Request(input, init));
};

beforeEach(() => {
  // A second try counts its own calls only.
  vi.clearAllMocks();
  outside.renew?.();
  sendThrough(toSandbox);
  globalThis.fetch = toSandbox;
});

afterEach(() => {
  cleanup();
  configuration.use();
  localStorage.clear();
});
