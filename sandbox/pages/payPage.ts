import { raw } from 'hono/html';
import type { CountryCode } from '../catalogue/concepts';
import { countries } from '../catalogue/countries';
import type { Language } from '../catalogue/types';
import { webPage } from './webPage';

interface Look {
  title: string;
  /** Title of the page, and its colour. */
  brand: string;
  colour: string;
  language?: Language;
}

/** A partner's page in its own colours, mostly for paying. */
export const payPage = (
  { title, brand, colour, language = 'en' }: Look,
  content: unknown,
  more = '',
) => webPage(title, language)`
  <style>
    body { background: #f5f6f8; }
    header { padding: 18px 20px; color: #fff; font-weight: 700; font-size: 18px; background: ${colour}; }
    main { margin: 16px; padding: 20px; background: #fff; border-radius: 12px; box-shadow: 0 1px 3px #0002; }
    .amount { font-size: 28px; font-weight: 700; margin: 4px 0 16px; }
    button { width: 100%; min-height: 48px; margin-top: 10px; border-radius: 8px; font: inherit; font-weight: 600;
      border: 1px solid #c9ced8; background: #fff; color: #1f2430; }
    button.main { border: 0; color: #fff; background: ${colour}; }
    small { color: #667085; }
  </style>
  <header>${brand}</header>
  <main>${content}</main>
  ${raw(more)}`;

export const amountText = (amount: number, country: string): string => {
  const { currency, decimals } = countries[country as CountryCode];
  return `${currency} ${amount.toFixed(decimals)}`;
};
