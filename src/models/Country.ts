import { model, text } from './model';

export class Country extends model('Country', {
  isoCode: text().key('isocode'),
  name: text().withSetter(),
  loyaltyCountryCode: text(),
}) {
  get toDropdownOption() {
    return { value: this.isoCode, label: this.name };
  }
}
