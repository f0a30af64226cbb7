import { model, text } from './model';

/** The store brand that sells an item. */
export class Concept extends model('Concept', {
  code: text(),
  imageUrl: text(),
  name: text(),
  url: text(),
}) {
  /** The address of the logo, which may arrive without its scheme. */
  get imageUrl(): string {
    const url = super.imageUrl;
    return url.startsWith('//') ? `https:${url}` : url;
  }
}
