import { flag, model, text } from './model';

export class Language extends model('Language', {
  active: flag(),
  isoCode: text().key('isocode'),
  name: text(),
  nativeName: text(),
}) {}
