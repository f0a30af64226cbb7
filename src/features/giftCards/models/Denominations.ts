import type { Option } from '@/components/form/Option';
import { model, one, text } from '@/models/model';
import { Price } from '@/models/Price';
import { isHybris } from '@/root';

/** An amount in which gift cards are sold. */
export class Denominations extends model('Denominations', {
  denomination: one(() => Price),
  productCode: text(),
}) {
  get toDropdownOption(): Option {
    const { value, formattedValue } = this.denomination;
    return { value: this.productCode, label: isHybris ? String(value) : formattedValue };
  }
}
