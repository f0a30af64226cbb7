import { model, text } from './model';

/** A picture or video in one size, which `format` names. */
export class ImageModel extends model('ImageModel', { format: text(), url: text(), thumbnail: text() }) {}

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
