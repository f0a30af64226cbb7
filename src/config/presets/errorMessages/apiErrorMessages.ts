import { ar } from './ar';
import { en } from './en';

/** The built-in error table, in the form in which the configuration may add to it. */
export const apiErrorMessages = Object.fromEntries(
  Object.entries(en).map(([code, text]) => [code, { en: text, ar: ar[code as keyof typeof en] }]),
);
