import { model, text } from './model';

export class ExtraProductDetails extends model('ExtraProductDetails', {
  dimensions: text(),
}) {}
