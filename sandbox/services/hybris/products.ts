/*
 * Registers the product routes on the app and joins each call to the record builders that write
 * its answer. A call passes its guards first, then a wrapper finds the product named in the path,
 * and a builder gets that product together with a place made from the request. Stock, reviews,
 * viewed products and messages are kept in the world of the request, which the handlers read or
 * change through imported functions. Handlers run in the order of registration, so a fixed path
 * has to come before a pattern that would match it too.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono';
import { type Found, find } from '../../catalogue/catalogue';
import { CUTOFF_HOUR, minutesToCutoff } from '../../delivery/promise';
import { noteViewed, viewedBy } from '../../lists/viewedProducts';
import { productEarnings } from '../../loyalty/productEarnings';
import { sendMessage } from '../../messages/messages';
import { emiBanks } from '../../payment/plans';
import { monthlyFrom } from '../../payment/waysToPay';
import { Refusal } from '../../Refusal';
import { ratingOf, reviewsOf, voteFor, writeReview } from '../../reviews/reviews';
import { inSecondForm } from '../../secondForms';
import { off, type SandboxEnv } from '../../service';
import { stockOf, warehousesOf } from '../../stock/stock';
import { shopperOf } from '../caller';
import { picturesOf } from '../search/pictureAddress';
import { facetMapping } from '../sizeFacets';
import { sizeGuide } from '../sizeGuide';
import { countryOf, formOf, languageOf } from './calls';
import {
  dynamicPart,
  groupedKeyBenefits,
  lookRecord,
  type Place,
  pricePromotionRecord,
  staticPart,
  variantRecord,
} from './productsRecord';
import { refuse } from './refuse';

/**
 * The parameter must keep the name product in each pattern built on these, because both the
 * product lookup and placeOf read it by that name.
 */
const PRODUCTS = '/v2/:site/:language/products';
const PRODUCT = `${PRODUCTS}/:product`;

/**
 * Binds the lookups to the world of this request, so the record builders can ask for stock and
 * reviews without knowing the context. On a route without a product in its path, such as the
 * recently viewed ones, asked is undefined and no size of several is marked as selected.
 */
export const placeOf = (c: Context<SandboxEnv>): Place => ({
  country: countryOf(c),
  language: languageOf(c),
  address: picturesOf(c.req.url),
  origin: new URL(c.req.url).origin,
  isSecondForm: inSecondForm(c.var.world),
  asked: c.req.param('product'),
  stockOf: (sku) => stockOf(c.var.world, sku),
  warehousesOf: (sku) => warehousesOf(c.var.world, sku),
  reviewsOf: (product) => reviewsOf(c.var.world, product),
  ratingOf: (product) => ratingOf(c.var.world, product),
});

/** Answers about the product that the path names. */
const about =
  (answer: (article: Found, c: Context<SandboxEnv>) => object | Promise<object>) =>
  async (c: Context<SandboxEnv>) => {
    const article = find(c.req.param('product') ?? '');
    return article
      ? c.json(await answer(article, c))
      : refuse(c, 400, 'UnknownIdentifierError', `There is no product ${c.req.param('product')}`);
  };

/** Switches of products, for all answers of this back end. The panel shows them with the commerce gateway. */
export const productSwitches = [
  off('staticPartFails', 'Names and pictures of products fail'),
  off('dynamicPartFails', 'Prices and stock of products fail'),
];

/**
 * Reads the switch on each call, so turning it on or off works at once for the next one. It has to
 * stand before the product lookup in a route, so that the failure also covers unknown products.
 */
const failsWith =
  (key: string): MiddlewareHandler<SandboxEnv> =>
  async (c, next) =>
    c.var.world.settingsOf('commerce').switches[key] === 'on'
      ? refuse(c, 400, 'SystemError', 'The product service does not answer')
      : next();

/** Prices depend on the shopper, so calls must name either the signed-in shopper or a guest's phone, never both. */
const needsShopperOrDevice: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  // A signed-in shopper must send userId alone, a guest deviceId alone. An empty value counts as
  // missing, so userId=7&deviceId= passes for a signed-in shopper, while a guest who sends both is
  // refused.
  const { userId, deviceId } = c.req.query();
  const isNamed = shopperOf(c) ? userId && !deviceId : deviceId && !userId;
  return isNamed ? next() : refuse(c, 400, 'ValidationError', 'Either userId or deviceId is needed');
};

/**
 * Splits at commas without trimming: options=A,B gives A and B, and a call without options gives
 * an empty list.
 */
const optionsOf = (c: Context<SandboxEnv>): string[] => c.req.query('options')?.split(',') ?? [];

/**
 * The order of the spreads matters. Both parts have variants, and those of the dynamic part must
 * win because only they carry stock. The static part still follows the form of the world, so only
 * the dynamic one is held to the first form.
 */
const wholeProduct = ({ product, colour }: Found, place: Place) => ({
  ...staticPart(product, colour, place),
  // Only a separate call may leave out what the other one says.
  ...dynamicPart(product, colour, { ...place, isSecondForm: false }),
});

/**
 * A userId goes before a deviceId. What is viewed under a userId is what the route for recently
 * viewed products reads back.
 */
const rememberViewed = (c: Context<SandboxEnv>, { colour }: Found): void =>
  noteViewed(c.var.world, c.req.query('userId') ?? c.req.query('deviceId') ?? '', colour.id);

/** Products as the Hybris back end tells them. */
export function productRoutes(app: Hono<SandboxEnv>): void {
  app.get('/v2/:site/:language/facets/filter/facet-mapping/:category', (c) =>
    c.json(facetMapping(c.req.param('category'))),
  );
  app.get('/v2/:site/:language/emi/partnerBanks', (c) =>
    c.json({ banks: emiBanks(countryOf(c), monthlyFrom(countryOf(c))) }),
  );
  // Stands before the v3 route with :product at the end, which would otherwise take
  // recentlyViewedProducts for the name of a product. Ids that the catalogue no longer finds are
  // dropped, and the rest keep the order of the list.
  app.get('/v3/:site/:language/products/recentlyViewedProducts', (c) => {
    const products = viewedBy(c.var.world, c.req.query('userId') ?? '').flatMap((id) => find(id) ?? []);
    return c.json({
      products: products.map(({ product, colour }) => variantRecord(product, colour, placeOf(c))),
    });
  });
  app.get(`${PRODUCTS}/sizeGuide/:code`, (c) => {
    const guide = sizeGuide(c.req.param('code'), languageOf(c), c.req.url);
    if (!guide) return refuse(c, 404, 'UnknownIdentifierError');
    // The first form answers under sizeGudideText, the second under sizeGuideText. The spellings
    // tell the forms apart, so neither can be changed alone.
    return c.json({ [inSecondForm(c.var.world) ? 'sizeGuideText' : 'sizeGudideText']: guide });
  });
  app.post(`${PRODUCTS}/updateReviewUsefullness`, async (c) => {
    const { reviewId, useful } = await formOf(c);
    // Form fields arrive as text, where 'false' would count as true. Only the two exact words are
    // let through, and anything else is refused before a vote is counted.
    if (useful !== 'true' && useful !== 'false') throw new Refusal('review incomplete');
    voteFor(c.var.world, reviewId ?? '', useful === 'true');
    return c.json({ status: 'OK' });
  });
  app.post(`${PRODUCTS}/outofstockNotifyEmail/:product`, async (c) => {
    const email = c.req.query('notifyEmail') ?? '';
    // Checked before the product, so a call with both wrong hears about the address first. Nothing
    // is sent unless both checks pass.
    if (!email.includes('@')) return refuse(c, 400, 'ValidationError', 'The e-mail address is missing');
    const article = find(c.req.param('product'));
    if (!article) throw new Refusal('unknown product');
    sendMessage(c.var.world, email, `We will write to you when ${article.product.name.en} is back.`);
    return c.json({ status: 'SUCCESS' });
  });

  // The guard runs before the lookup, so by the time the product is noted as viewed there is a
  // userId or deviceId to note it under.
  app.get(
    PRODUCT,
    needsShopperOrDevice,
    about((article, c) => {
      rememberViewed(c, article);
      return wholeProduct(article, placeOf(c));
    }),
  );
  app.get(
    `${PRODUCT}/variantDetail`,
    about(({ product, colour }, c) => variantRecord(product, colour, placeOf(c))),
  );
  app.get(
    `${PRODUCT}/pricePromotionData`,
    about(({ product, sku }, c) => pricePromotionRecord(product, sku, placeOf(c))),
  );
  app.get(
    `${PRODUCTS}//:product/samedayDeliveryMessage`,
    about(({ product }, c) => {
      const isArabic = c.req.param('language') === 'ar';
      const isToday = countryOf(c) === 'ae' && product.delivery.storeFulfilled;
      // From midnight to the cutoff there are at most CUTOFF_HOUR * 60 minutes. A larger number
      // can therefore only lead to the cutoff of the next day.
      const minutes = minutesToCutoff();
      // After the cutoff, the time runs for the orders of tomorrow.
      const isLate = minutes > CUTOFF_HOUR * 60;
      const day = isArabic ? (isLate ? 'غدًا' : 'اليوم') : isLate ? 'tomorrow' : 'today';
      // Hours and minutes are sent as text: 130 minutes become '2' and '10'. Where delivery today
      // is not offered the message is empty and the timer is off, but the other fields are still
      // filled.
      return {
        message: isToday ? (isArabic ? `يصلك ${day} <BR /> إلى بيتك` : `Get it ${day} <BR /> at home`) : '',
        tooltip: isArabic ? 'في دبي والشارقة' : 'In Dubai and Sharjah',
        cutoffHours: String(Math.floor(minutes / 60)),
        cutoffMinutes: String(minutes % 60),
        timerRequired: isToday,
      };
    }),
  );
  app.post(
    `${PRODUCT}/reviews`,
    about(async ({ product }, c) => {
      const { rating, headline = '', comment = '', alias = '' } = await formOf(c);
      const shopper = shopperOf(c);
      // An empty alias falls back to the first name as well, which is why it is tested with || and
      // not ??. A guest without an alias gets an empty author and no owner.
      writeReview(c.var.world, {
        product: product.id,
        owner: shopper?.email,
        author: alias || (shopper?.firstName ?? ''),
        language: languageOf(c),
        stars: Number(rating),
        title: headline,
        text: comment,
      });
      return { status: 'SUCCESS' };
    }),
  );

  app.get(
    '/v3/:site/:language/products/:product/ovantiEarnings',
    about((article, c) => ({
      cbccPointsForUser: 0,
      loyaltyPointsDataForTier: productEarnings(article, countryOf(c), shopperOf(c)).map((earned) => ({
        tierName: earned.tier,
        loyaltyBasePoints: earned.base,
        loyaltyBonusPoints: earned.bonus,
        loyaltyPoints: earned.points,
        bonusPercent: earned.percent,
      })),
    })),
  );
  // Asks for no shopper, unlike the dynamic route, because nothing in this part depends on who is
  // calling. The grouped benefits are added only when the options name them.
  app.get(
    '/cache/v3/:site/:language/products/:product',
    failsWith('staticPartFails'),
    about(({ product, colour }, c) => {
      const part = staticPart(product, colour, placeOf(c));
      const isGrouped = optionsOf(c).includes('QRT_GROUPPED_CLASS');
      return isGrouped ? { ...part, groupedKeyBenefits: groupedKeyBenefits(product, placeOf(c)) } : part;
    }),
  );
  // One address serves two answers. With PRODUCT_REFERENCES the call needs no shopper and is not
  // noted as viewed; otherwise the guard is called by hand, and its result must be returned so
  // that a refusal ends the call. The guard and the handler have to test the same option, or a
  // view could be noted without an id.
  app.get(
    '/v3/:site/:language/products/:product',
    failsWith('dynamicPartFails'),
    async (c, next) => (optionsOf(c).includes('PRODUCT_REFERENCES') ? next() : needsShopperOrDevice(c, next)),
    about((article, c) => {
      const { product, colour } = article;
      if (optionsOf(c).includes('PRODUCT_REFERENCES')) return lookRecord(product, placeOf(c));
      rememberViewed(c, article);
      return dynamicPart(product, colour, placeOf(c));
    }),
  );
}
