import type { Page } from '@playwright/test';

const MEGABYTE = 1_000_000;

/** What the scripts of a page still hold once everything that nobody needs has been swept out. */
export async function scriptMemory(page: Page): Promise<number> {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Performance.enable');
  await tools.send('HeapProfiler.collectGarbage');
  const { metrics } = await tools.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? 0) / MEGABYTE;
}
