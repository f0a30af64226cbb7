import { list, model, text } from '@/models/model';
import { displayAmount } from '@/utils/money';
import { withCurrency } from '@/utils/priceText';

const STARTS_WITH_NUMBER = /^\s*[+-]?(\d|\.\d)/;

export class ShippingChargeDetails extends model('ShippingChargeDetails', { key: text(), value: text() }) {
  /** A charge is an amount, or a word such as "Free". */
  get value(): string {
    const charge = super.value;
    if (!STARTS_WITH_NUMBER.test(charge)) return charge;
    return withCurrency(Number.isNaN(Number(charge)) ? charge : displayAmount(charge));
  }
}

export class DeliveryData extends model('DeliveryData', {
  shippingChargeDetails: list(() => ShippingChargeDetails),
}) {}
