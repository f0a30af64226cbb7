import { ConfigHelper } from '@/config/ConfigHelper';
import { isTagged } from '@/features/product/mediaTags';
import type { GalleryImage } from '@/models/GalleryImage';
import { theme } from '@/theme/theme';
import { ImageParams } from '@/utils/constants/catalogue';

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

/** The gallery of the Hybris back end, which has every picture in several renditions. */
export const pagesOfGallery = (entries: readonly GalleryImage[], { withVideos }: Choice): GalleryPage[] =>
  entries.flatMap((entry) => {
    const [first] = entry.images;
    const isVideo = first?.format === VIDEO;
    const url = isVideo ? first.url : entry.getPDPImage?.url;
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

/** The most of the window's height that a picture takes. */
const MOST = 0.8;

/**
 * The frame of a product's pictures, as wide as the window: upright for clothes, square for most other things. If the
 * window is too low, the pictures are shown smaller, not cut off.
 */
export function pictureFrame(isSquare = false) {
  const { width, height: window } = theme.viewport;
  const fullHeight = Math.floor(isSquare ? width : width * 1.35);
  const height = Math.min(fullHeight, Math.floor(window * MOST));
  return { width, height, resizeMode: height < fullHeight ? 'contain' : 'cover' } as const;
}

export const appendQuery = (address: string, query: string): string =>
  `${address}${address.includes('?') ? '&' : '?'}${query}`;

/** Address of a page's large picture. */
export function zoomAddress({ url, original = url, isVideo }: GalleryPage, isSquare = false): string {
  const isReady = ConfigHelper.getPDPZoomModalOptimizationConfig().isPDPZoomOptimizedUriEnabled;
  if (isVideo || isReady || !ConfigHelper.pdpImageOptimizationEnabled()) return original;
  const { version, imageQualitySuffixSquareZoom, imageQualitySuffixPortraitZoom } = ImageParams;
  const quality = isSquare ? imageQualitySuffixSquareZoom : imageQualitySuffixPortraitZoom;
  return appendQuery(original.includes(version) ? appendQuery(original, '') : original, quality);
}
