import { model, text } from './model';

export class Country extends model('Country', {
  isoCode: text().key('isocode'),
  name: text().withSetter(),
}) {
  get toDropdownOption() {
    return { value: this.isoCode, label: this.name };
  }
}
