import type { Media, Product } from '../catalogue/types';

/** Makers of devices send their films as files; the shops' own are served by name. */
export function mediumAddress(
  { type, picture }: Media,
  { concept }: Product,
  address: (picture: string) => string,
): string {
  if (type !== 'video') return address(picture);
  const [folder, ending] = concept === 'voltari' ? ['/video/', '.mp4'] : ['/video/v/', ''];
  return address(picture).replace('/images/', folder) + ending;
}
