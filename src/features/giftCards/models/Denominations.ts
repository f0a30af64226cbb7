/*
 * Pairs a price with the product code sold at it, and labels it by the bare number on Hybris, by
 * formatted text elsewhere.
 */
import { model, one, text } from '@/models/model';
import { Price } from '@/models/Price';
import { isHybris } from '@/root';

/** An amount in which gift cards are sold. */
export class Denominations extends model('Denominations', {
  denomination: one(() => Price),
  productCode: text(),
}) {
  get worth(): number {
    return this.denomination.value;
  }
  get label(): string {
    return isHybris ? String(this.worth) : this.denomination.formattedValue;
  }
}
