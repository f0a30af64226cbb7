import { flag, model, text } from '@/models/model';

/** How a category wants its listing to look. */
export class CategoryInfo extends model('CategoryInfo', {
  name: text(),
  flexiblePLPLayout: flag().key('flexiblePlpWidth'),
  imageFormat: text(),
  categoryName: text(),
  is3X3: flag(),
}) {}
