import type { Hono } from 'hono';
import { concepts } from '../../catalogue/concepts';
import { countries } from '../../catalogue/countries';
import { deliveryTerms } from '../../delivery/deliveryTerms';
import type { SandboxEnv } from '../../service';
import { countryOf, languageOf } from './calls';

const WORDS = {
  ar: {
    courier: 'التوصيل العادي',
    from: (amount: number, currency: string) => `للطلبات ابتداءً من ${amount} ${currency}`,
    collect: 'الاستلام من المتجر',
    free: 'مجانًا',
  },
  en: {
    courier: 'Standard delivery',
    from: (amount: number, currency: string) => `For orders from ${currency} ${amount}`,
    collect: 'Click & collect',
    free: 'Free',
  },
};

export function conceptRoutes(app: Hono<SandboxEnv>): void {
  app.get('/v2/:site/:language/concepts/:concept/getDeliveryInfo', (c) => {
    const [country, language] = [countryOf(c), languageOf(c)];
    const { charge, freeFrom } = deliveryTerms[country].courier;
    const { decimals, currencyName } = countries[country];
    const value = Number.isInteger(charge) ? String(charge) : charge.toFixed(decimals);
    const words = WORDS[language];
    return c.json({
      shippingChargeDetails: [
        { key: words.courier, value },
        { key: words.from(freeFrom, currencyName[language]), value: words.free },
        { key: words.collect, value: words.free },
      ],
    });
  });
  app.get('/v2/:site/:language/concepts', (c) => {
    const country = c.req.param('site').slice(-2);
    const sold = Object.values(concepts).filter(({ countries }) =>
      countries.some((code) => code === country),
    );
    return c.json({ concepts: sold.map(({ code }) => code) });
  });
}
