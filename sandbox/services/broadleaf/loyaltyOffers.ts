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
import { needsMember } from './loyalty';
import { refuse } from './refuse';

const OFFERS = '/api/loyalty/ovantioffers';

const callerOf = (c: Context<SandboxEnv>): Caller => ({
  world: c.var.world,
  account: shopperOf(c)!,
  language: /^ar/.test(c.req.header('accept-language') ?? '') ? 'ar' : 'en',
  url: c.req.url,
});

/** What partners of the loyalty programme offer its members, and the bank's card. */
export function offerRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${OFFERS}/categories`, needsMember, (c) => c.json(categoryList(callerOf(c))));
  const merchant = (c: Context<SandboxEnv>) => {
    const found = merchantDetails(callerOf(c), c.req.param('id') ?? '', c.req.query());
    return found ? c.json(found) : refuse(c, 404, 'MERCHANT_NOT_FOUND');
  };
  app.get(`${OFFERS}/merchants/:id`, needsMember, merchant);
  app.get(`${OFFERS}/merchants/:id/`, needsMember, merchant);
  app.post(`${OFFERS}/redeem`, needsMember, async (c) => {
    const why = redeem(callerOf(c), await c.req.json<RedeemRequest>());
    return why ? refuse(c, 400, 'OFFER_REFUSED', why) : c.json({ data: { success: true } });
  });
  app.post(`${OFFERS}/outlets`, needsMember, async (c) =>
    c.json(offerList(callerOf(c), await c.req.json<OffersQuery>())),
  );
  app.post('/api/loyalty/ovanticbcc/statusCheckAndAccountCreation', needsMember, (c) =>
    c.json(coBrandRecord(c, shopperOf(c)!)),
  );
}
