import { vi } from 'vitest';

/** Records what is logged from now on: the level, the message and its facts. */
export function recordLog(): unknown[][] {
  const entries: unknown[][] = [];
  for (const level of ['debug', 'info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation((...entry) => void entries.push([level, ...entry]));
  return entries;
}
