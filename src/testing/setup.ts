import { cleanup, configure } from '@testing-library/react';
import { afterEach, beforeEach, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { configuration } from '@/config/configuration';
import { loadErrorTexts } from '@/config/errorTexts';

await loadErrorTexts();

// A machine that is busy is slow, not wrong.
const patience = { timeout: 8000 };
configure({ asyncUtilTimeout: patience.timeout });
const { waitFor, waitUntil } = vi;
vi.waitFor = (check, options) => waitFor(check, options ?? patience);
vi.waitUntil = (check, options) => waitUntil(check, options ?? patience);

/** The outside world. It puts itself in here when it is loaded: tests that send nothing need not do so. */
export const outside: { renew?: () => void; answer?: (request: Request) => Response | Promise<Response> } =
  {};

const toSandbox = async (input: RequestInfo | URL, init?: RequestInit) => {
  if (!outside.answer) await import('./sandbox');
  return outside.answer!(new Request(input, init));
};

beforeEach(() => {
  outside.renew?.();
  sendThrough(toSandbox);
  globalThis.fetch = toSandbox;
});

afterEach(() => {
  cleanup();
  configuration.use();
  localStorage.clear();
});
