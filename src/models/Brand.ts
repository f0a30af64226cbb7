import { model, text } from './model';

export class Brand extends model(
  'Brand',
  { name: text(), id: text(), code: text(), logo: text(), displayValue: text() },
  ['name'],
) {}
