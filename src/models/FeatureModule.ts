import { model, one, text } from './model';

class ImageUrl extends model('ImageUrl', { url: text() }) {}

/** The whole block on Hybris, one picture of a block on Broadleaf. */
export class FeatureModuleImage extends model('FeatureModuleImage', {
  key: text(),
  value: one(() => ImageUrl),
  url: text(),
}) {
  get imageUrl(): string {
    return this.value.url || this.url;
  }
}

export class FeatureModule extends model('FeatureModule', {
  id: text(),
  description: text(),
  title: text(),
}) {}
