import { ConfigHelper } from '@/config/ConfigHelper';
import { list, model, text } from '@/models/model';

const STARTS_WITH_NUMBER = /^\s*[+-]?(\d|\.\d)/;

export class ShippingChargeDetails extends model('ShippingChargeDetails', { key: text(), value: text() }, [
  'key',
  'value',
]) {
  /** A charge line is an amount, or words such as "Free". */
  get value(): string {
    return STARTS_WITH_NUMBER.test(super.value) ? this.currencyVal() : super.value;
  }

  currencyVal(): string {
    const currency = ConfigHelper.getLocalisedCurrencyCode();
    return ConfigHelper.isEnglishLanguage() ? `${currency} ${super.value}` : `${super.value} ${currency}`;
  }
}

export class DeliveryData extends model('DeliveryData', {
  shippingChargeDetails: list(() => ShippingChargeDetails),
}) {}
