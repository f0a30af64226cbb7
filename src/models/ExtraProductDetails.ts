import { model, number, text } from './model';

export class ExtraProductDetails extends model('ExtraProductDetails', {
  dimensions: text(),
  packVolume: number(),
}) {}
