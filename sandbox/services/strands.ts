import type { Context } from 'hono';
import { find } from '../catalogue/catalogue';
import { countryCodes } from '../catalogue/concepts';
import { choice, type SandboxEnv, service } from '../service';
import { keep } from '../world';
import type { DecideRequest } from './monetate/decideRequest';
import { recommend } from './monetate/recommend';
import { picturesOf } from './search/pictureAddress';

const OK = { code: 0 };
const REFUSED = { result: { code: 1 } };

/** Every call says for which shop and which shopper it is. */
const isNamed = (c: Context<SandboxEnv>): boolean => Boolean(c.req.query('apid') && c.req.query('user'));

/** The recommendation engine of India's shops. */
export const strands = service(
  'strands',
  'Strands recommendations',
  [choice('rails', 'Rails', 'products', 'none', 'code 1')],
  (app) => {
    app.get('/api2/recs/item/get.sbs', (c) => {
      const { amount, tpl = '' } = c.req.query();
      if (!isNamed(c) || !tpl || c.var.setting('rails') === 'code 1') return c.json(REFUSED);
      const subjects = c.req.queries('item') ?? [];
      const request = {
        channel: 'varnel/ombrin.in',
        events: [
          {
            eventType: 'monetate:context:ProductDetailView',
            products: subjects.map((productId) => ({ productId })),
          },
        ],
      } as unknown as DecideRequest;
      const country = countryCodes.find((code) => code === 'in')!;
      const address = picturesOf(c.req.url);
      const products =
        c.var.setting('rails') === 'none'
          ? []
          : recommend(request, { kind: tpl, country }).slice(0, Number(amount));
      return c.json({
        result: {
          ...OK,
          recommendations: products.map((product) => {
            const [colour] = product.colours;
            const { now, was } = product.prices[country];
            const picture = colour.media.find(({ type }) => type !== 'video')?.picture;
            return {
              itemId: colour.id,
              metadata: {
                name: product.name.en,
                link: `/p/${colour.id}`,
                picture: address(picture),
                price: now,
                properties: {
                  brand: product.brand.name.en,
                  baseProduct: product.id,
                  colorVariantCode: colour.id,
                  wasPrice: String(was),
                  typeEn: product.typeName.en,
                  typeAr: product.typeName.ar,
                },
              },
            };
          }),
        },
      });
    });

    app.get('/api2/event/:name', (c) => {
      const items = c.req.queries('item') ?? [];
      if (!isNamed(c)) return c.json(REFUSED);
      if (items.some((item) => !find(item.split('::')[0]))) return c.json(REFUSED);
      keep(c.var.world.events, {
        at: Date.now(),
        kind: `strands ${c.req.param('name')}`,
        payload: c.req.query(),
      });
      return c.json({ result: OK });
    });
  },
);
