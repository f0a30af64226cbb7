import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useSeen } from '@/components/base/useSeen';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { report } from '@/features/analytics/services/report';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import type { PageFacts } from '../renderer/PageContext';

/** The department of the home page under which a sale is reported; no other page reports one. */
export function saleCategory({ screenName, actionName = '' }: PageFacts): string | undefined {
  if (screenName !== 'home') return undefined;
  const name = actionName.toLowerCase().replace('department', '');
  return name ? `Department - ${name[0].toUpperCase()}${name.slice(1)}` : 'Department';
}

/** Reports a press on one of a sale's products, on one that shows how little is left, or on the link to all. */
export function reportSalePress(
  pressed: 'rail' | 'progress_bar' | 'view',
  title: string,
  page: PageFacts,
): void {
  const event = saleCategory(page);
  if (event) report(event, `flash_sale_${pressed}_clicked`, title);
}

const railOf = (title: string, products: readonly SearchProduct[]) => ({
  item_list_name: title.toLowerCase(),
  discovery_source: 'bloomreach',
  page_name: `${AnalyticsUtils.getSelectedDepartment()}-department-page`,
  items: products.map(({ productId, colorVariantCode, sku, name, color, price }, index) => ({
    sku: productId,
    item_id: colorVariantCode || sku,
    item_name: name.toLowerCase(),
    item_variant: color.toLowerCase(),
    item_category5: AnalyticsUtils.getPromotionId(),
    price,
    index,
  })),
});

/** Rails that were reported. They stay marked when the page draws them again. */
const reportedRails = new WeakSet<object>();

/** Reports a rail with its products when it has come into view, once for as long as its page lives. */
export function useRailView(
  view: RefObject<View | null>,
  component: { title: string },
  products: readonly SearchProduct[] = [],
): void {
  const isWatching = !isHybris && products.length > 0 && !reportedRails.has(component);
  const reportRail = () => {
    if (reportedRails.has(component)) return;
    reportedRails.add(component);
    try {
      const rail = railOf(component.title, products);
      AnalyticsServiceHelper.trackGa4CustomEvent('view_item_list', rail);
    } catch (error) {
      Logger.warn('A rail was not reported', error);
    }
  };
  useSeen(view, reportRail, isWatching);
}
