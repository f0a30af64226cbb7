import type { Context } from 'hono';
import { type CountryCode, countryCodes } from '../../catalogue/concepts';
import { countries } from '../../catalogue/countries';
import type { Language } from '../../catalogue/types';
import { Refusal } from '../../Refusal';
import type { SandboxEnv } from '../../service';

export interface PriceContext {
  locale?: string;
  currency?: string;
}

function parseContext(text = '{}'): PriceContext {
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}

/**
 * Currency and language of prices, such as "ar-KW" and "KWD", from the call's header. New carts also have them in the
 * body. There is no default, because a shopper would see wrong prices.
 */
export function priceContextOf(
  c: Context<SandboxEnv>,
  bodyContext: PriceContext = {},
): { country: CountryCode; language: Language } {
  const { locale = '', currency } = { ...parseContext(c.req.header('x-price-context')), ...bodyContext };
  const language = /^(en|ar)\b/.exec(locale)?.[1] as Language | undefined;
  const country = countryCodes.find((code) => countries[code].currency === currency);
  if (!language || !country) throw new Refusal('unknown shop');
  return { language, country };
}
