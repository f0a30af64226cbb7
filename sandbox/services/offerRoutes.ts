/*
 * Registers one set of routes for partner offers and the bank's card on behalf of several back
 * ends. What differs between them, such as paths, language, merchant id and the form of a refusal,
 * comes in through the dialect, while the answers come from the shared functions. Every route runs
 * needsShopper before its handler.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono';
import type { Language } from '../catalogue/types';
import type { SandboxEnv } from '../service';
import { shopperOf } from './caller';
import { coBrandRecord } from './coBrandRecord';
import {
  type Caller,
  categoryList,
  merchantDetails,
  type OffersQuery,
  offerList,
  type RedeemRequest,
  redeem,
} from './partnerOffers';

type Call = Context<SandboxEnv>;

/** Differences between the back ends when they pass on offers. */
interface Dialect {
  categories: string;
  /** Addresses of the merchant. */
  merchant: string[];
  outlets: string;
  redeem: string;
  card: string;
  needsShopper: MiddlewareHandler<SandboxEnv>;
  languageOf: (c: Call) => Language;
  merchantIdOf: (c: Call) => string | undefined;
  /**
   * Two reasons for refusal: a merchant that wasn't found, or a text that explains why redeeming
   * failed.
   */
  refuse: (c: Call, why: { unknown: true } | { text: string }) => Response;
}

/** Offers of the loyalty programme's partners, and the bank's card. */
export function offerRoutes(app: Hono<SandboxEnv>, dialect: Dialect): void {
  const { needsShopper, languageOf, merchantIdOf, refuse } = dialect;
  // The shopper is asserted to exist, so this may be called only behind needsShopper.
  const callerOf = (c: Call): Caller => ({
    world: c.var.world,
    account: shopperOf(c)!,
    language: languageOf(c),
    url: c.req.url,
  });
  app.get(dialect.categories, needsShopper, (c) => c.json(categoryList(callerOf(c))));
  // Each address gets the same handler.
  for (const path of dialect.merchant) {
    app.get(path, needsShopper, (c) => {
      const merchant = merchantDetails(callerOf(c), merchantIdOf(c) ?? '', c.req.query());
      return merchant ? c.json(merchant) : refuse(c, { unknown: true });
    });
  }
  app.post(dialect.redeem, needsShopper, async (c) => {
    // A text means that redeeming failed; an empty result means success.
    const text = redeem(callerOf(c), await c.req.json<RedeemRequest>());
    return text ? refuse(c, { text }) : c.json({ data: { success: true } });
  });
  app.post(dialect.outlets, needsShopper, async (c) =>
    c.json(offerList(callerOf(c), await c.req.json<OffersQuery>())),
  );
  app.post(dialect.card, needsShopper, (c) => c.json(coBrandRecord(c, shopperOf(c)!)));
}
