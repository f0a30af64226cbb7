import { FCCAnalyticsService } from '@/features/analytics/services/FCCAnalyticsService';
import type { SearchProduct } from '@/models/SearchProduct';

/** Milliseconds that a product must be visible to count as viewed. */
const LEAST = 1000;

const addressIn = ({ fccTrackingInfo }: SearchProduct, name: string): string =>
  typeof fccTrackingInfo[name] === 'string' ? fccTrackingInfo[name] : '';

/** Reports each sponsored product once to the retail-media network: that it was visible, and for how long. */
export function sponsoredViews(): (visible: readonly SearchProduct[]) => void {
  const seen = new Set<string>();
  const told = new Set<string>();
  const since = new Map<string, { product: SearchProduct; start: number }>();
  return (visible) => {
    const shown = visible.filter(({ isSponsoredProduct }) => isSponsoredProduct);
    for (const product of shown) {
      const { id } = product;
      const address = addressIn(product, 'impressionUrl');
      if (!seen.has(id) && address) FCCAnalyticsService.trackImpressionEvent(address);
      seen.add(id);
      if (!since.has(id)) since.set(id, { product, start: Date.now() });
    }
    const end = Date.now();
    for (const [id, { product, start }] of since) {
      const isThere = shown.some((other) => other.id === id);
      if (isThere || told.has(id) || end - start <= LEAST) continue;
      told.add(id);
      const address = addressIn(product, 'viewUrl');
      if (address) FCCAnalyticsService.trackViewEvent(address, start, end);
    }
  };
}
