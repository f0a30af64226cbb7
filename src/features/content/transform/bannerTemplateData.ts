/*
 * Prepares a banner's template data for drawing: the raw logo becomes an object with its address,
 * and a banner in a trending rail also gets the rail's mobile position.
 */
import { ComponentType } from '../models/ComponentType';
import { getImageUrl } from './contentImage';
import type { DeliveredBanner, DeliveredContentType } from './DeliveredContent';

/** Works on a copy: the same answer may be read more than once. */
export function getBannerTemplateData(
  { templateData = {} }: DeliveredBanner,
  contentType?: DeliveredContentType,
): Record<string, unknown> {
  const { logo, templateId = '' } = templateData;
  const isInRail =
    contentType?.type === ComponentType.QRTTrendingCarouselComponent &&
    templateId.toLowerCase() === 'bannerrailtemplate';
  // The order matters: later spreads win, so the new logo replaces the raw one.
  return {
    ...templateData,
    ...(logo && { logo: { url: getImageUrl(logo, contentType) } }),
    ...(isInRail && { templatePositionMobile: contentType.templatePositionMobile }),
  };
}
