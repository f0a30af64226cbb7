import { expect, test, vi } from 'vitest';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import { loadProduct } from '@/features/productDetails/broadleaf/loadProduct';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { PagePerfBreakPoints as Page } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { reportTraces } from './reportTraces';

const DELAY_MS = 300;

interface PageReport {
  breakPointId: string;
  responseData: { totalResponseTimes: number };
}

test.each([
  [Page.PLP_TO_PDP, () => loadProduct({ productId: special.standard.id })],
  [Page.BASKET_TO_SHIPPING, () => BLCartRepository.getShippingDetails('cart')],
])('the report of %s says how long the back end took', async (page, load) => {
  sandbox.shared.settingsOf('broadleaf').delay = DELAY_MS;
  startStore();
  reportTraces();
  startPerformanceTracking(page);
  await load().catch(() => {});
  endPerformanceTracking(page);
  const reports = () => sandbox.shared.events.map(({ payload }) => payload as Partial<PageReport>);
  await vi.waitFor(() => expect(reports().find(({ breakPointId }) => breakPointId === page)).toBeTruthy());
  const report = reports().find(({ breakPointId }) => breakPointId === page);
  expect(report?.responseData?.totalResponseTimes).toBeGreaterThanOrEqual(DELAY_MS);
});
