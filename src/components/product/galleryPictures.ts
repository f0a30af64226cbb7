import { ConfigHelper } from '@/config/ConfigHelper';
import type { SearchProduct } from '@/models/SearchProduct';
import { isVideo } from '@/utils/isVideo';

/** Every still picture of a listed product, the usual one first. */
export const galleryPictures = ({ gallaryImages }: Pick<SearchProduct, 'gallaryImages'>): string[] =>
  gallaryImages
    .map((entry) =>
      typeof entry === 'string' ? entry : entry.type === ConfigHelper.getVideoFormat() ? '' : entry.url,
    )
    .filter((address) => address && !isVideo(address));
