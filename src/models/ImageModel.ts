import { isHybris } from '@/root';
import { model, text } from './model';

const POSITIONAL = ['url', 'format', 'mime', 'thumbnail'] as const;

/** A picture or video in one size, which `format` names. */
export class ImageModel extends model(
  'ImageModel',
  { format: text(), altText: text(), imageType: text(), mime: text(), url: text(), thumbnail: text() },
  isHybris ? POSITIONAL : (['url'] as never),
) {}

/** The first image in the first available format. A pattern matches a part of the format. */
export function findImage(images: ImageModel[], ...formats: (string | RegExp)[]): ImageModel | undefined {
  for (const wanted of formats) {
    const found = images.find(({ format = '' }) =>
      typeof wanted === 'string' ? format === wanted : wanted.test(format),
    );
    if (found) return found;
  }
  return undefined;
}
