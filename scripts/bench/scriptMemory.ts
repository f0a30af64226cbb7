import type { Page } from '@playwright/test';

const MEGABYTE = 1_000_000;

/** Memory of a page's scripts after a garbage collection. */
export async function scriptMemory(page: Page): Promise<number> {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Performance.enable');
  await tools.send('HeapProfiler.collectGarbage');
  const { metrics } = await tools.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? 0) / MEGABYTE;
}
