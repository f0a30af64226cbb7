import { isHybris } from '@/root';
import { model, text } from './model';

const POSITIONAL = ['url', 'format', 'mime', 'thumbnail'] as const;

/** One rendition of a picture or a video; `format` names the rendition. */
export class ImageModel extends model(
  'ImageModel',
  { format: text(), altText: text(), imageType: text(), mime: text(), url: text(), thumbnail: text() },
  isHybris ? POSITIONAL : (['url'] as never),
) {}

/** The first image of the first wanted format that there is. A pattern stands for a part of the format. */
export function findImage(images: ImageModel[], ...formats: (string | RegExp)[]): ImageModel | undefined {
  for (const wanted of formats) {
    const found = images.find(({ format = '' }) =>
      typeof wanted === 'string' ? format === wanted : wanted.test(format),
    );
    if (found) return found;
  }
  return undefined;
}
