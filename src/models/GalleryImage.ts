import { isHybris } from '@/root';
import { findImage, ImageModel } from './ImageModel';
import { list, model, number } from './model';

/** One position of a product's gallery, in all its renditions. */
export class GalleryImage extends model('GalleryImage', {
  index: number(-1),
  images: list(() => ImageModel),
}) {
  get getPDPImage(): ImageModel | undefined {
    const formats = ['qrtProduct', 'qrtProductRect', /qrtZoom/];
    return findImage(this.images, ...formats, ...(isHybris ? [/baseImage/] : []));
  }

  get isGallaryhaveBaseImage(): boolean {
    return findImage(this.images, 'baseImage') !== undefined;
  }
}
