import { PixelRatio } from 'react-native';
import { addScheme, pictureScheme } from '@/config/addScheme';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import type {
  DeliveredBanner,
  DeliveredContentType,
  DeliveredImage,
  DeliveredMedia,
} from './DeliveredContent';
import { pictureTemplate } from './pictureTemplate';

export const DEFAULT_LAYOUT = '1X1';

/** Appended to picture addresses with a template: the service picks the smallest format that the phone can show. */
const formatImage = '&fmt=auto';

export const getLayoutName = (contentType?: DeliveredContentType): string =>
  contentType?.mobileLayoutname || DEFAULT_LAYOUT;

/** Empty for an incomplete reference, which widgets take for "no picture". */
export function getMediaUrl({ defaultHost, endpoint, name }: DeliveredImage = {}): string {
  if (!defaultHost || !endpoint || !name) return '';
  const folder = isHybris ? endpoint : endpoint.toLowerCase();
  return `${pictureScheme()}//${defaultHost}/i/${folder}/${encodeURIComponent(name)}`;
}

/** Prefers the picture with hotspots to the plain one. */
function pictureOf({ mobileImageShoppable, mobileImage }: DeliveredBanner): string {
  return getMediaUrl(mobileImageShoppable?.value?.image) || getMediaUrl(mobileImage);
}

function isRetina(): boolean {
  const threshold = ConfigHelper.getRetinaThreshold();
  return threshold === '' || PixelRatio.get() >= Number(threshold);
}

/** Asks the picture service for the size that it knows under this name, in the quality that the screen needs. */
export function templateQuery(template: string): string {
  const quality = isRetina()
    ? `-2x$&$${ConfigHelper.getQualityTransformationRetina()}`
    : `$&$${ConfigHelper.getQualityTransformation()}$`;
  return `$${template}${quality}${formatImage}`;
}

function getTemplateUrl(prefix: string, contentType?: DeliveredContentType): string {
  const template = pictureTemplate(getLayoutName(contentType));
  return template ? prefix + templateQuery(template) : prefix;
}

const hasTemplates = (): boolean => !isHybris || ConfigHelper.isBannerBlockEnabled();

/** `ownQuery` is one that the editors wrote for this picture. */
function addSizeQuery(picture: string, contentType?: DeliveredContentType, ownQuery?: string): string {
  if (!picture) return '';
  if (ownQuery) {
    const address = `${picture}?${ownQuery}`;
    return isHybris && hasTemplates() ? getTemplateUrl(`${address}&`, contentType) : address;
  }
  if (contentType?.globalImageQueryParam) return `${picture}?${contentType.globalImageQueryParam}`;
  return hasTemplates() ? getTemplateUrl(`${picture}?`, contentType) : picture;
}

export const getImageUrl = (image: DeliveredImage | undefined, contentType?: DeliveredContentType): string =>
  addSizeQuery(getMediaUrl(image), contentType);

/** The picture, behind a film's formats for each kind of phone. */
export function getMedia(banner: DeliveredBanner, contentType?: DeliveredContentType): DeliveredMedia[] {
  const films = (banner.bannerType === 'VIDEO' && banner.videos) || [];
  const picture = addSizeQuery(pictureOf(banner), contentType, banner.imageQueryParam);
  return [...films.map(({ format, url }) => ({ format, url: addScheme(url) })), { url: picture }];
}
