import type { Context, Hono } from 'hono';
import { catalogue, hybrisCode } from '../../catalogue/catalogue';
import { stores } from '../../catalogue/places';
import { openTicket } from '../../people/tickets';
import { writtenReviews } from '../../reviews/reviews';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { storeRecord } from '../storeRecord';
import { needsShopper } from './access';
import { countryOf, languageOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

const STATUS = { shown: 'APPROVED', waiting: 'PENDING', refused: 'REJECTED' };
const SITE = '/:version{v[23]}/:site/:language';

const TOPICS = [
  { code: 'ORDER', en: 'An order', ar: 'طلب' },
  { code: 'RETURN', en: 'A return or refund', ar: 'إرجاع أو استرداد' },
  { code: 'PRODUCT', en: 'A product', ar: 'منتج' },
  { code: 'STORE', en: 'A visit to a store', ar: 'زيارة متجر', isStoreSpecific: true },
];

function reviewRecords(c: Context<SandboxEnv>) {
  const { email } = shopperOf(c)!;
  return writtenReviews(c.var.world)
    .filter(({ owner }) => owner === email)
    .map(({ id, product: productId, stars, title, text, at, state }) => {
      const product = catalogue().products.find((one) => one.id === productId);
      const productName = product?.name[languageOf(c)] ?? '';
      return {
        id,
        // Some services name the product in its own record only.
        ...(!inSecondForm(c.var.world) && { productName }),
        product: { id: productId, code: product && hybrisCode(product, productId), name: productName },
        rating: stars,
        headline: title,
        comment: text,
        date: new Date(at).toISOString(),
        status: STATUS[state],
      };
    })
    .reverse();
}

/** Own reviews, messages to the shop, and the discount for invited friends. */
export function customerCareRoutes(app: Hono<SandboxEnv>): void {
  const reviews = (c: Context<SandboxEnv>) => {
    const list = reviewRecords(c);
    return c.json(inSecondForm(c.var.world) ? { reviews: list } : list);
  };
  app.get(`${USER}/reviews`, needsShopper, reviews);
  app.delete(`${USER}/reviews`, needsShopper, (c) => {
    const written = writtenReviews(c.var.world);
    const { email } = shopperOf(c)!;
    const at = written.findIndex(({ id, owner }) => id === c.req.query('reviewId') && owner === email);
    if (at < 0) return refuse(c, 404, 'UnknownResourceError', 'There is no such review');
    written.splice(at, 1);
    return reviews(c);
  });

  app.get(`${SITE}/customer/feedback`, (c) => {
    const language = languageOf(c);
    const conceptStores = stores.filter(
      ({ concept, country }) => c.req.param('site').startsWith(concept) && country === countryOf(c),
    );
    return c.json({
      feedbackTypes: TOPICS.map(({ code, isStoreSpecific = false, ...words }, position) => ({
        code,
        description: words[language],
        isStoreSpecific,
        position,
      })),
      storeData: conceptStores.map((store) => storeRecord(store, language)),
    });
  });
  app.post(`${SITE}/customer/feedback`, async (c) => {
    const request = await c.req.json<Partial<Record<string, string>>>();
    const { email = '', message = '', name = '', feedbackType = '', storeName = '' } = request;
    const wrong = Object.entries({ name, email: email.includes('@'), message }).find(([, value]) => !value);
    if (wrong) return refuse(c, 400, 'ValidationError', 'This is missing', { subject: wrong[0] });
    openTicket(c.var.world, {
      from: email,
      topic: [feedbackType, storeName].join(' ').trim(),
      text: message,
    });
    return c.json({});
  });

  app.get(`${SITE}/referral/getReferralDiscount`, (c) => c.json({ discount: '15%', referralEnabled: true }));
}
