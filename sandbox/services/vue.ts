import { findCategory } from '../catalogue/catalogue';
import { countryCodes } from '../catalogue/concepts';
import type { Language } from '../catalogue/types';
import { choice, off, service } from '../service';
import { badgeRecord } from './hybris/productsRecord';
import type { DecideRequest } from './monetate/decideRequest';
import { recommend } from './monetate/recommend';
import { picturesOf } from './search/pictureAddress';

interface Question {
  page: string;
  language: Language;
  country: string;
  concept: string;
  catalogs: Record<
    string,
    { context?: { id?: string | string[] }; fields?: string[]; filters?: { value?: unknown }[] }
  >;
}

/** Slots out of order, with an unknown one among them. */
const SLOTS = ['YML', 'customersAlsoViewd', 'unknown', 'rec_free_shipping', 'GoesWellWith'];
const STRATEGIES = ['similar', 'bought-together', 'popular'];

const KINDS: Partial<Record<string, string>> = {
  GoesWellWith: 'CUSTOMERS_RECENTLY_BOUGHT',
  YML: 'YOU_MAY_ALSO_LIKE',
};

/** The Vue recommendation service: whole pages of rails. */
export const vue = service(
  'vue',
  'Vue recommendations',
  [choice('rails', 'Rails', 'four of them', 'none'), off('broken', 'The answer cannot be read')],
  (app) => {
    app.post('/recommendations', async (c) => {
      const { page, country, concept, language, catalogs } = await c.req.json<Question>();
      const [catalogue] = Object.values(catalogs ?? {});
      if (!page || !catalogue?.fields) return c.json({ error: 'Page or catalogue are missing' }, 400);
      if (c.var.isOn('broken')) return c.json({ modules: 'none' });
      const subjects = [catalogue.context?.id ?? []].flat();
      const request = {
        channel: `varnel/${concept}.${country}`,
        events: subjects.length
          ? [
              {
                eventType: 'monetate:context:ProductDetailView',
                products: subjects.map((productId) => ({ productId })),
              },
            ]
          : [],
      } as unknown as DecideRequest;
      const shop = countryCodes.find((code) => code === country) ?? 'ae';
      const address = picturesOf(c.req.url);
      const within = catalogue.filters?.flatMap(({ value }) => findCategory(String(value)) ?? [])[0];
      /** Best rated products of the category. */
      const loved = within?.products
        .filter(
          ({ countries, colours }) => countries.includes(shop) && colours[0].skus.some(({ stock }) => stock),
        )
        .sort((one, other) => other.rating.average - one.rating.average);
      const slots = c.var.setting('rails') === 'none' ? [] : SLOTS;
      return c.json({
        correlationId: crypto.randomUUID(),
        modules: slots.map((slot, at) => {
          const products = (loved ?? recommend(request, { kind: KINDS[slot] ?? slot, country: shop })).slice(
            at,
            at + 12,
          );
          return {
            slot_id: slot,
            module_id: String(100 + at),
            module_name: slot,
            tiles: products.map((_, index) => ({ id: String(index % 3), name: STRATEGIES[index % 3] })),
            data: products.map((product) => {
              const [colour] = product.colours;
              const price = product.prices[shop];
              const picture = colour.media.find(({ type }) => type !== 'video')?.picture;
              return {
                id: colour.id,
                code: colour.id,
                colorVariantCode: colour.id,
                title: product.name[language] ?? product.name.en,
                brand: product.brand.name[language] ?? product.brand.name.en,
                concept: product.concept,
                image_link: address(picture),
                price: price.was || price.now,
                sale_price: price.now,
                employee_price: price.employee || 0,
                type_en: product.typeName.en,
                type_ar: product.typeName.ar,
                badges: product.badges.map((badge) => badgeRecord(badge, { language })),
              };
            }),
          };
        }),
      });
    });
  },
);
