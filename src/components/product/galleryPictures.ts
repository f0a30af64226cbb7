import type { SearchProduct } from '@/models/SearchProduct';

const isFilm = (address: string): boolean => /\.(mp4|m3u8)(\?|$)/.test(address);

/** Every still picture of a listed product, the usual one first. */
export const galleryPictures = ({ gallaryImages }: SearchProduct): string[] =>
  gallaryImages
    .flatMap((entry) => (typeof entry === 'string' ? entry : entry.type === 'IMAGE' ? entry.url : []))
    .filter((address) => !isFilm(address));
