import { FCCAnalyticsService } from '@/features/analytics/services/FCCAnalyticsService';
import type { SearchProduct } from '@/models/SearchProduct';

/** Milliseconds that a product must be visible to count as viewed. */
const LEAST = 1000;

const addressIn = ({ fccTrackingInfo }: SearchProduct, name: string): string =>
  typeof fccTrackingInfo[name] === 'string' ? fccTrackingInfo[name] : '';

/** Reports each sponsored product once to the retail-media network: that it was visible, and for how long. */
export function createViewReporter(): (visible: readonly SearchProduct[]) => void {
  const impressionIds = new Set<string>();
  const viewedIds = new Set<string>();
  const visibleSince = new Map<string, { product: SearchProduct; start: number }>();
  return (visible) => {
    const sponsoredProducts = visible.filter(({ isSponsoredProduct }) => isSponsoredProduct);
    for (const product of sponsoredProducts) {
      const { id } = product;
      const address = addressIn(product, 'impressionUrl');
      if (!impressionIds.has(id) && address) FCCAnalyticsService.trackImpressionEvent(address);
      impressionIds.add(id);
      if (!visibleSince.has(id)) visibleSince.set(id, { product, start: Date.now() });
    }
    const end = Date.now();
    for (const [id, { product, start }] of visibleSince) {
      const isVisible = sponsoredProducts.some((other) => other.id === id);
      if (isVisible || viewedIds.has(id) || end - start <= LEAST) continue;
      viewedIds.add(id);
      const address = addressIn(product, 'viewUrl');
      if (address) FCCAnalyticsService.trackViewEvent(address, start, end);
    }
  };
}
