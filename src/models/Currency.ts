import { flag, model, text } from './model';

export class Currency extends model('Currency', {
  active: flag(),
  isoCode: text().key('isocode'),
  name: text(),
  symbol: text(),
}) {}
