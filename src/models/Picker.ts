import { model, text } from './model';

/** The choice made in a dropdown. */
export class Picker extends model('Picker', { value: text().withSetter(), label: text().withSetter() }, [
  'value',
  'label',
]) {}
