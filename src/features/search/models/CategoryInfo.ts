import { flag, model, text } from '@/models/model';

/** A category's settings for its listing. */
export class CategoryInfo extends model('CategoryInfo', {
  name: text(),
  flexiblePLPLayout: flag().key('flexiblePlpWidth'),
  imageFormat: text(),
  is3X3: flag(),
}) {}
