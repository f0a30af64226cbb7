import { model, one, text } from './model';

class ImageUrl extends model('ImageUrl', { url: text() }) {}

/** The manufacturer's picture of a special feature. */
export class FeatureModule extends model('FeatureModuleImage', {
  value: one(() => ImageUrl),
  url: text(),
}) {
  get imageUrl(): string {
    return this.value.url || this.url;
  }
}
