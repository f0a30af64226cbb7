import { model, text } from './model';

/** The choice made in a dropdown. */
export class Picker extends model('Picker', { value: text(), label: text() }, ['value', 'label']) {}
