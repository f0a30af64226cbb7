import { model, text } from './model';

/** A category of the product page; the first one's format shapes the page's pictures. */
export class PDPCategories extends model(
  'PDPCategories',
  { code: text(), imageFormat: text(), name: text(), url: text() },
  ['imageFormat'],
) {}
