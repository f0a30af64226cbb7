import { dropZeroFraction, priceWithIsoCode } from '@/utils/money';
import { model, number, text } from './model';

export class Price extends model('Price', {
  currencyIso: text(),
  formattedValue: text('0'),
  value: number(),
  wasPrice: number(),
  employeePrice: number(),
  // Set where a Broadleaf cart is turned into the app's own.
  amount: number().orNothing(),
  currency: text().orNothing(),
  subTotal: number().orNothing(),
}) {
  /** "AED 1,250.00" reads "AED 1,250"; "KWD 1.005" stays. */
  get formattedValue(): string {
    return dropZeroFraction(super.formattedValue);
  }

  get formattedNumberValue(): string {
    return priceWithIsoCode(this.value, this.currencyIso);
  }
}
