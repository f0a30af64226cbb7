import type { SearchProduct } from '@/models/SearchProduct';
import { isVideo } from '@/utils/isVideo';

/** Every still picture of a listed product, the usual one first. */
export const galleryPictures = ({ gallaryImages }: SearchProduct): string[] =>
  gallaryImages
    .flatMap((entry) => (typeof entry === 'string' ? entry : entry.type === 'IMAGE' ? entry.url : []))
    .filter((address) => address && !isVideo(address));
