import { ConfigHelper } from '@/config/ConfigHelper';
import type { PictureProps } from '@/platform/PictureProps';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { theme } from '@/theme/theme';

type Mode = PictureProps['resizeMode'];

export const FILLED: Mode = 'cover';
export const WHOLE: Mode = 'contain';

export interface ScaledImageRequest {
  uri: string;
  /** Place in a gallery. */
  index?: number;
  resizeMode?: Mode;
  isPdpSquareImage?: boolean;
  dynamicHeroBannerHeight?: number;
  isRazzelDynamicImage?: boolean;
  /** The picture that the listing showed for the same product. */
  initialPLPImage?: string;
  width?: number;
  height?: number;
  /** Proportions of the picture as it was designed. */
  basicWidth?: number;
  basicHeight?: number;
}

/** Product pictures fill their frame, but the one from the listing stays whole. */
export function resizeModeOf(request: ScaledImageRequest): Mode {
  const { uri, index = 0, initialPLPImage, resizeMode } = request;
  if (request.dynamicHeroBannerHeight && request.isRazzelDynamicImage) return FILLED;
  if (index > 0) return resizeMode ?? FILLED;
  if (!initialPLPImage) return resizeMode ?? WHOLE;
  return uri.includes(initialPLPImage.split('?')[0]) ? WHOLE : FILLED;
}

/** Height reserved for pictures of unknown proportions, as part of the width. */
const USUAL_RATIO = 9 / 16;

interface Size {
  width?: number;
  height?: number;
}

/** The frame, known before the picture is there wherever its proportions are. */
export function sizeOf(request: ScaledImageRequest, natural?: Required<Size>): Size {
  const { width, height, basicWidth, basicHeight, dynamicHeroBannerHeight = 0 } = request;
  if (dynamicHeroBannerHeight > 0) {
    return {
      width: request.isRazzelDynamicImage ? theme.viewport.width : width,
      height: dynamicHeroBannerHeight,
    };
  }
  const ratio =
    basicWidth && basicHeight ? basicHeight / basicWidth : natural && natural.height / natural.width;
  if (width && height) return { width, height };
  if (height) return { width: ratio ? height / ratio : undefined, height };
  const wide = width ?? theme.viewport.width;
  return { width: wide, height: Math.round(wide * (ratio || USUAL_RATIO)) };
}

/** Content often leaves the scheme out. */
export const addressOf = (uri: string): string => (uri.startsWith('//') ? `https:${uri}` : uri);

/** Android keeps some pictures off the cache: by their address, or where a component asks for it. */
export function isFastImageEnabled(uri: string, isEnabledInComponent = true): boolean {
  const { enabled, fastImageExcludedURLs } = ConfigHelper.fastImageConfigInfo();
  if (!enabled || PlatformUtils.isIOS()) return enabled;
  return isEnabledInComponent && !fastImageExcludedURLs.some((part) => addressOf(uri).includes(part));
}
