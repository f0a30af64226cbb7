export const ProductType = { BUNDLE: 'BUNDLE', STANDARD: 'STANDARD', VARIANT: 'VARIANT' } as const;

export const InventoryType = {
  CONCEPT_DELIVERY: 'CONCEPT_DELIVERY',
  VIRTUAL: 'VIRTUAL',
} as const;

/** Attributes in which variants differ, and the type of sizes. */
export const IVariants = {
  Color: 'Color',
  SIZE: 'SIZE',
  Size: 'Size',
  Theme: 'Theme',
} as const;

/** The call from which a product page's data comes. */
export const IPDPDataSource = { DYNAMIC: 'DYNAMIC', STATIC: 'STATIC' } as const;

/** The search service that produced a listing. */
export const IDiscoverySource = { bloomreach: 'bloomreach', algolia: 'algolia' } as const;

export const AlgoliaConstants = {
  /** A category address reads "/Women/Clothing/Dresses/c/women-clothing-dresses". */
  CATEGORY_NAME_SEPARATOR: '-',
  CATEGORY_PATH: '/c/',
  CATEGORY_SEPARATOR: '/',
} as const;

/** Complete the look, and the shopper's default list. */
export const CTLConstants = {
  /** Translation keys, because the words are part of a sentence for shoppers. */
  item: 'checkOut:item',
  items: 'checkOut:items',
  myFavourite: 'My Favourites',
} as const;

/** Parameters of the image service. */
export const ImageParams = {
  imageQualitySuffixPortraitZoom: 'fmt=auto&qlt=90&w=1200&h=1800&sm=c',
  imageQualitySuffixSquareZoom: 'fmt=auto&qlt=90&w=1500&h=1500&sm=c',
  /** Followed by the configured dimension, such as "&w=300&h=450". */
  imageSizeSuffixVoltari: 'fmt=auto&sm=c',
  version: 'version=',
} as const;

/** Marks a video's address, anywhere in it. */
export const Extension = { mp4: 'mp4' } as const;

/** Kinds of banner template, compared with the lower-cased template id. */
export const BannerTemplateType = {
  BANNER_RAIL_TEMPLATE: 'bannerrailtemplate',
  BANNER_TEMPLATE: 'bannertemplate',
} as const;

/** A department address is this text and the department's id. */
export const UrlSplitKey = { departmentSplitKey: '/department/' } as const;

/** Page key of the list of departments. */
export const departmentPageId = 'DepartmentListing';
