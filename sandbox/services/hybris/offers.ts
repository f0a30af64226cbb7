/*
 * Answers the calls about partner offers and the co-brand card. Each route passes the caller's
 * facts to a function of partnerOffers or to coBrandRecord, and turns the result into JSON or a
 * refusal.
 */
import type { Context, Hono } from 'hono';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { coBrandRecord } from '../coBrandRecord';
import {
  type Caller,
  categoryList,
  merchantDetails,
  type OffersQuery,
  offerList,
  type RedeemRequest,
  redeem,
} from '../partnerOffers';
import { needsShopper } from './access';
import { languageOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

const OFFERS = '/:version{v3}/:site/:language/offers/:userId';

/**
 * needsShopper must have run before, since the shopper is taken as present.
 */
const callerOf = (c: Context<SandboxEnv>): Caller => ({
  world: c.var.world,
  account: shopperOf(c)!,
  language: languageOf(c),
  url: c.req.url,
});

/** What partners of the loyalty programme offer its members, and the bank's card. */
export function offerRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${OFFERS}/getCategories`, needsShopper, (c) => c.json(categoryList(callerOf(c))));
  app.get(`${OFFERS}/merchantdetails`, needsShopper, (c) => {
    // An id left out is looked up as an empty one, and a lookup without a result becomes a 404.
    const found = merchantDetails(callerOf(c), c.req.query('merchantId') ?? '', c.req.query());
    return found ? c.json(found) : refuse(c, 404, 'UnknownResourceError', 'There is no such merchant');
  });
  app.post(`${OFFERS}/redeem`, needsShopper, async (c) => {
    // redeem returns the reason for a refusal, and a falsy value when it went through.
    const why = redeem(callerOf(c), await c.req.json<RedeemRequest>());
    return why ? refuse(c, 400, 'OfferError', why) : c.json({ data: { success: true } });
  });
  app.post(`${OFFERS}/outlets`, needsShopper, async (c) =>
    c.json(offerList(callerOf(c), await c.req.json<OffersQuery>())),
  );
  app.post(`${USER}/cbcc/accountCreation`, needsShopper, (c) => c.json(coBrandRecord(c, shopperOf(c)!)));
}
