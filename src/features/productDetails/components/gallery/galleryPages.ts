import { ConfigHelper } from '@/config/ConfigHelper';
import { templateQuery } from '@/features/content/transform/contentImage';
import { isTagged } from '@/features/product/mediaTags';
import type { GalleryImage } from '@/models/GalleryImage';
import { theme } from '@/theme/theme';

/** A page of a product's gallery. */
export interface GalleryPage {
  url: string;
  isVideo: boolean;
  /** Address of the picture in its full size, where the page shows it smaller. */
  original?: string;
}

const VIDEO = 'VIDEO';
/** A sample of a colour, without the product. */
const SWATCH = 'SWATCH';

interface Choice {
  withVideos: boolean;
}

/** Names of picture sizes, by the format of the product's category. */
const TEMPLATES: Partial<Record<string, string>> = {
  SQUARE: 'prodimg-a-sqr-pdp',
  PORTRAIT: 'prodimg-a-prt-pdp',
};

/** Originals are far larger than the page, so the picture service makes them smaller. */
function pageAddress({ getPDPImage: image }: GalleryImage, format = ''): string | undefined {
  if (!image?.format.includes('baseImage')) return image?.url;
  const template = TEMPLATES[format.toUpperCase()] ?? 'prodimg-a-zoom';
  return `${image.url.split('?')[0]}?${templateQuery(template)}`;
}

/** The gallery of the Hybris back end, which has every picture in several renditions, or only the original. */
export const pagesOfGallery = (
  entries: readonly GalleryImage[],
  { withVideos, format }: Choice & { format?: string },
): GalleryPage[] =>
  entries.flatMap((entry) => {
    const [first] = entry.images;
    const isVideo = first?.format === VIDEO;
    const url = isVideo ? first.url : pageAddress(entry, format);
    const original = isVideo ? undefined : entry.zoomImage?.url;
    return url && (withVideos || !isVideo) ? [{ url, isVideo, original }] : [];
  });

interface MediaAsset {
  url?: string;
  contentUrl?: string;
  type?: string;
  tags?: string[];
}

/** The pictures with these tags; all of them if none matches. */
export function pagesOfAssets(
  assets: readonly MediaAsset[],
  tags: readonly string[],
  { withVideos }: Choice,
): GalleryPage[] {
  const productAssets = assets.filter(({ type }) => type !== SWATCH);
  const taggedAssets = tags.flatMap((tag) => productAssets.filter((asset) => isTagged(asset, tag)));
  return (taggedAssets.length > 0 ? taggedAssets : productAssets).flatMap(
    ({ contentUrl, url = contentUrl, type }) => {
      const isVideo = type === VIDEO;
      return url && (withVideos || !isVideo) ? [{ url, isVideo }] : [];
    },
  );
}

/** Picture of a colour: its swatch, else the first product picture in it. */
export function findSwatch(assets: readonly MediaAsset[], tag: string): string | undefined {
  const swatch = assets.find((asset) => asset.type === SWATCH && isTagged(asset, tag));
  return swatch?.url ?? pagesOfAssets(assets, [tag], { withVideos: false })[0]?.url;
}

/** The part of the window's height that a picture may take. */
const MAX_HEIGHT_SHARE = 0.8;

/**
 * The frame of a product's pictures, as wide as the window: upright for clothes, square for most other things. If the
 * window is too low, the pictures are shown smaller, not cut off.
 */
export function pictureFrame(isSquare = false) {
  const { width, height: window } = theme.viewport;
  const fullHeight = Math.floor(isSquare ? width : width * 1.35);
  const height = Math.min(fullHeight, Math.floor(window * MAX_HEIGHT_SHARE));
  return { width, height, resizeMode: height < fullHeight ? 'contain' : 'cover' } as const;
}

export const appendQuery = (address: string, query: string): string =>
  `${address}${address.includes('?') ? '&' : '?'}${query}`;

/** Address of a page's large picture. */
export function zoomAddress({ url, original = url, isVideo }: GalleryPage, isSquare = false): string {
  const isReady = ConfigHelper.getPDPZoomModalOptimizationConfig().isPDPZoomOptimizedUriEnabled;
  if (isVideo || isReady || !ConfigHelper.pdpImageOptimizationEnabled()) return original;
  const size = isSquare ? 'w=1500&h=1500' : 'w=1200&h=1800';
  const address = original.includes('version=') ? appendQuery(original, '') : original;
  return appendQuery(address, `fmt=auto&qlt=90&${size}&sm=c`);
}
