import type { Banner } from './Banner';

export interface TabColours {
  backgroundColor?: string;
  backgroundScrollColor?: string;
  textColor?: string;
  textScrollColor?: string;
}

/** What makes a department's page its own: hero banners, a strip, colours of its tab. */
export interface DynamicWidget {
  trendingBanners?: Banner[];
  hasRotatingBanners?: boolean;
  isDynamicHeroBannersAutoScrollEnabled?: boolean;
  monetatePromoStrip?: { banner?: Banner[]; text?: unknown; [name: string]: unknown };
  categorySectionBanner?: unknown;
  headerSectionBanner?: { default?: TabColours; selected?: TabColours; [name: string]: unknown };
  [name: string]: unknown;
}
