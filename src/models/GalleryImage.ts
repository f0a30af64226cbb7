import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { findImage, ImageModel } from './ImageModel';
import { list, model, number } from './model';

/** The size that fits the phone. */
function zoomFormat(): string {
  if (isHybris && ConfigHelper.isPdpBlockEnabled()) return 'baseImage';
  if (!PlatformUtils.isIOS()) return 'qrtZoom';
  return PlatformUtils.isiPhoneOlderThanEqual8() ? 'qrtRetinaZoomLower' : 'qrtRetinaZoomHigher';
}

/** A place in a product's gallery with all its picture sizes. */
export class GalleryImage extends model('GalleryImage', {
  index: number(-1),
  images: list(() => ImageModel),
}) {
  get getPDPImage(): ImageModel | undefined {
    const formats = ['qrtProduct', 'qrtProductRect', /qrtZoom/];
    return findImage(this.images, ...formats, ...(isHybris ? [/baseImage/] : []));
  }

  get zoomImage(): ImageModel | undefined {
    return findImage(this.images, zoomFormat(), 'qrtZoomRect');
  }
}
