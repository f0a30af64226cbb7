import { Dimensions } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { findImage, ImageModel } from './ImageModel';
import { list, model } from './model';

/** Points. The iPhone 8 Plus is the tallest of the small phones. */
const SMALL = 736;

function zoomFormat(): string {
  if (isHybris && ConfigHelper.isPdpBlockEnabled()) return 'baseImage';
  if (!PlatformUtils.isIOS()) return 'qrtZoom';
  return Dimensions.get('window').height <= SMALL ? 'qrtRetinaZoomLower' : 'qrtRetinaZoomHigher';
}

/** A place in a product's gallery with all its picture sizes. */
export class GalleryImage extends model('GalleryImage', {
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
