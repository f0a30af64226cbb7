import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { NavigationService } from '@/navigation/NavigationService';
import type { Banner } from '../models/Banner';
import type { PageFacts } from '../renderer/PageContext';
import { type BannerPlace, VIDEO } from './bannerFacts';

/** Names of the events. An action follows the page's own name, if it has one: "women_clicked". */
const NAMES = {
  viewed: {
    action: 'promotion_impression',
    actionOnPage: 'impressions',
    categoryEvent: 'clp_banner_impression',
    ga4Event: 'clp_banner_viewed',
  },
  pressed: {
    action: 'promotion_clicks',
    actionOnPage: 'clicked',
    categoryEvent: 'clp_banner_click',
    ga4Event: 'clp_banner_clicked',
  },
} as const;

export const actionOf = (kind: keyof typeof NAMES, { actionName }: PageFacts): string =>
  actionName ? `${actionName}_${NAMES[kind].actionOnPage}` : NAMES[kind].action;

interface Promotion {
  promotion_name: string;
  item_list_id?: string;
  item_list_name?: string;
}

/** Reports a banner to the shop's statistics, and once more on a category's page. `line` is its number in the slot. */
export function reportBanner(
  kind: keyof typeof NAMES,
  { name, linkUrlText, urlLink, componentId, bannerType }: Banner,
  page: PageFacts,
  place: Pick<BannerPlace, 'kind' | 'slot'> & { line: number },
  promotion: Promotion,
): void {
  const { categoryName = ConfigHelper.getCategoryName(), clpPagePath, pageInfoGa4: list } = page;
  const { slot, line } = place;
  // Films are reported as such, wherever they are.
  if (kind === 'pressed' && bannerType === VIDEO)
    report(
      'video_banner',
      place.kind === 'slide' ? 'banner_video_clicked' : 'block_video_clicked',
      linkUrlText,
    );
  else report(categoryName, actionOf(kind, page), `Slot${slot}_${linkUrlText}_${line}`);

  if (!clpPagePath) return;
  const { categoryEvent, ga4Event } = NAMES[kind];
  report(categoryEvent, `${clpPagePath}_clp_path_category`, `Slot${slot}_${name}_${line}`);
  AnalyticsServiceHelper.trackGa4CustomEvent(ga4Event, {
    category_name: list?.listName || name,
    item_list_id: urlLink,
    item_list_name: list?.listId ?? '',
    item_list_type: list?.listType ?? '',
    promotion_id: componentId,
    promotion_creative_name: NavigationService.getCurrentScreenName(),
    ...promotion,
  });
}
