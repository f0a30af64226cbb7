import { model, text } from './model';

/** A picture or video in one size, which `format` names. */
export class ImageModel extends model('ImageModel', { format: text(), url: text(), thumbnail: text() }) {}

/** The first image in the first available format. A pattern matches a part of the format. */
export function findImage(images: ImageModel[], ...formats: (string | RegExp)[]): ImageModel | undefined {
  for (const pattern of formats) {
    const image = images.find(({ format = '' }) =>
      typeof pattern === 'string' ? format === pattern : pattern.test(format),
    );
    if (image) return image;
  }
  return undefined;
}
