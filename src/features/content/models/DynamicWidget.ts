import type { Banner } from './Banner';

export interface TabColours {
  backgroundColor?: string;
  backgroundScrollColor?: string;
  textColor?: string;
  textScrollColor?: string;
}

export interface PromoStripContent {
  /** The first banner's picture lies behind the text, and its link is the strip's. */
  banner?: Banner[];
  stripPrimaryText?: { text?: string };
  stripSecondaryText?: { text?: string };
  backgroundColor?: string;
  [name: string]: unknown;
}

/** A department's own hero banners, strip and tab colours. */
export interface DynamicWidget {
  trendingBanners?: Banner[];
  monetatePromoStrip?: PromoStripContent;
  /** The banner between the hero banners and the rest of the page. */
  categorySectionBanner?: Banner[];
  /** The department's tab, and the picture behind all of them. */
  headerSectionBanner?: { 0?: Banner; default?: TabColours; selected?: TabColours };
  [name: string]: unknown;
}
