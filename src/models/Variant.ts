import { flag, list, type ModelClass, model, one, text } from './model';
import { StockModel } from './StockModel';

/** A colour with its sizes in `variants`, or one size. */
export class Variant extends model('Variant', {
  code: text(),
  stock: one(() => StockModel).orNothing(),
  color: text(),
  /** The colour in English, for reports. */
  colorEn: text(),
  colorImageUrl: text(),
  isSelected: flag(),
  size: text(),
  variants: list((): ModelClass<Variant> => Variant),
}) {}
