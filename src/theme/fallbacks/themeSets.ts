import type { ThemeId } from '@/config/conceptThemes';
import { isHybris } from '@/root';

const grid = (rows: string, columns: string) => ({
  responsiveColumn: columns,
  responsiveRow: rows,
  aspectRatio: '1:1',
  colWidth: 12,
  bannerTemplate: `banimg-m-tc-${columns.replace('.', '_')}`,
});

const grids = Object.fromEntries(
  (
    [
      ['1', ['1', '1.25', '1.5', '2', '2.5', '3', '3.5', '4', '4.5']],
      ['2', ['1', '2', '3', '4']],
      ['3', ['1', '2', '3', '4']],
      ['4', ['1', '2', '3', '4']],
      ['5', ['2', '3']],
      ['6', ['2', '3']],
      ['7', ['2']],
      ['8', ['2']],
    ] as const
  ).flatMap(([rows, columns]) => columns.map((column) => [`${rows}X${column}`, grid(rows, column)])),
);

const rotatingBanner = { showPagination: false, loop: true, autoplay: true, width: 89.33, height: 81.62 };

interface PlpImageTemplate {
  square: string;
  landscape: string;
  potrait: string;
  sibling: string;
  colorSwatch?: string;
}

const plpImageTemplate: PlpImageTemplate = {
  square: 'prodimg-a-sqr-2',
  landscape: 'prodimg-a-lan-2',
  potrait: 'prodimg-a-prt-2',
  sibling: 'img-thumbnail',
};

/** Layouts of content, product pictures and switches, by name. */
const component = {
  ...(grids as object),
  QRTRotatingImagesComponent: { autoPlay: false, autoSwipe: false, colWidth: 0, aspectRatio: '1:1' },
  QRTProductCarouselComponent: {
    autoPlay: false,
    autoSwipe: false,
    colWidth: 0,
    aspectRatio: '1:1',
    gridSize: '1:1',
  },
  QRTSimpleResponsiveBannerComponent: { autoSwipe: false, colWidth: 0 },
  QRTCategoryCarousalComponent: { aspectRatio: '1:1', colWidth: 6 },
  QRTRotatingBanner: rotatingBanner,
  'QRTRotatingBanner-LeftMargin': { ...rotatingBanner, bannerTemplate: 'banimg-m-rb' },

  headerToolbar: {
    showLogo: 'true',
    showSearchHeaderMiddle: 'false',
    showSearchHeaderBottom: 'true',
    isShowSearchHeaderRightIcon: 'true',
  },
  partnerBrandsIcon: { isEnabled: 'false' },
  isDefaultNavigation: { isEnabled: false },
  isShowCustomSearchBar: true,
  isBuyNowEnabled: true,
  isSocialLinksEnabled: true,
  isStoreLocatorEnabled: true,
  isEmiMsgEnabled: true,
  isDynamicSuggestionsBrandEnabled: true,
  productOverviewUnCollapsed: false,
  noSearchResultPageID: 'noResultSearchpage',
  pushNotificationImgUrl: {} as Partial<Record<string, { imageUrl: string }>>,

  plpImageTemplate,
  pdpImageTemplate: {
    square: 'prodimg-a-sqr-pdp',
    potrait: 'prodimg-a-prt-pdp',
    landscape: 'prodimg-a-lan-pdp',
    zoom: 'prodimg-a-zoom',
    color: 'prodimg-a-sqr-color',
    ctcModularSquare: 'prodimg-a-sqr-ctc',
    ctcModularPortrait: 'prodimg-a-prt-ctc',
  },
  recommendation: { square: 'prodimg-a-sqr-rec', potrait: 'prodimg-a-prt-rec' },
  basketTemplate: { square: 'prodimg-a-sqr-basket' },
  checkoutTemplate: { square: 'prodimg-a-sqr-checkout' },
  myAccount: {
    whishlistOneImage: 'prodimg-a-wishlist-one',
    whishlistManyImage: 'prodimg-a-wishlist-many',
    whishListMyFav: 'prodimg-a-my-fav',
    myOrderOneImage: 'prodimg-a-orders-one',
    myOrderManyImage: 'prodimg-a-orders-many',
    myOrder: 'prodimg-a-my-order',
    myOrderSummary: 'prodimg-a-order-summary',
  },
};

const standard = {
  component,
  giftCard: { giftCardImage: 'giftCardImage' },
  listScreen: { isListShareEnabled: true },
  myAccountScreen: {
    myOrderOneImage: component.myAccount.myOrderOneImage,
    myOrderManyImage: component.myAccount.myOrderManyImage,
  },
};

export type ThemeSet = typeof standard;

/** Concepts that show colours as small pieces of the cloth. */
const withSwatches: ThemeSet = {
  ...standard,
  component: {
    ...component,
    plpImageTemplate: { ...plpImageTemplate, colorSwatch: 'prodimg-a-sqr-color' },
  },
};

const legacy_theme = withSwatches;

export const themeSets: Partial<Record<ThemeId, ThemeSet>> & { legacy: ThemeSet } = {
  pw_theme: withSwatches,
  tl_theme: withSwatches,
  kv_theme: standard,
  rz_theme: withSwatches,
  zento_theme: withSwatches,
  dv_theme: standard,
  ...(isHybris ? { ob_theme: standard, fk_theme: standard } : { voltari_theme: standard }),
  legacy: legacy_theme,
};
