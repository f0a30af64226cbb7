import type { Hono } from 'hono';
import { concepts } from '../../catalogue/concepts';
import type { SandboxEnv } from '../../service';

const CHARGES = {
  ar: [
    { key: 'التوصيل العادي', value: '15' },
    { key: 'استلام من المتجر', value: 'مجاناً' },
  ],
  en: [
    { key: 'Standard delivery', value: '15' },
    { key: 'Click & collect', value: 'Free' },
  ],
};

export function conceptRoutes(app: Hono<SandboxEnv>): void {
  app.get('/v2/:site/:language/concepts/:concept/getDeliveryInfo', (c) =>
    c.json({ shippingChargeDetails: c.req.param('language') === 'ar' ? CHARGES.ar : CHARGES.en }),
  );
  app.get('/v2/:site/:language/concepts', (c) => {
    const country = c.req.param('site').slice(-2);
    const sold = Object.values(concepts).filter(({ countries }) =>
      countries.some((code) => code === country),
    );
    return c.json({ concepts: sold.map(({ code }) => code) });
  });
}
