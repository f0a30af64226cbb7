import { model, text } from './model';

/** The error under a form field of an entry. */
export class FieldError extends model(
  'FieldError',
  { errorType: text('dropdown'), message: text('Please select reson') },
  ['errorType', 'message'],
) {}
