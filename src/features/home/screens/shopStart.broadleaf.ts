import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { GA } from '@/utils/AppConstants';
import type { ShopStart } from './ShopStart';

export const shopStart: ShopStart = {
  onShow: () => AnalyticsServiceHelper.trackScreenName({ ga: GA.categories }),
  useMenuBeside: ConfigHelper.isCategoryRevamp,
};
