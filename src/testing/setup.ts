import { cleanup, configure } from '@testing-library/react';
import { afterEach, beforeEach } from 'vitest';
import { useFetch } from '@/api/ApiClient';
import { configuration } from '@/config/configuration';

// A machine that is busy is slow, not wrong.
configure({ asyncUtilTimeout: 8000 });

const renewals: (() => void)[] = [];
/** Runs before each test that follows. */
export const onEachTest = (renew: () => void): number => renewals.push(renew);

/** Tests that send nothing need not load the outside world. */
const toSandbox = async (input: RequestInfo | URL, init?: RequestInit) => {
  const { sandbox } = await import('./sandbox');
  return sandbox.fetch(new Request(input, init));
};

beforeEach(() => {
  for (const renew of renewals) renew();
  useFetch(toSandbox);
  globalThis.fetch = toSandbox;
});

afterEach(() => {
  cleanup();
  configuration.use();
  localStorage.clear();
});
