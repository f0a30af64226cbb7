/*
 * Supplies the shared offer routes with this back end's paths, shopper check, language and form of
 * refusal.
 */
import type { Hono } from 'hono';
import type { SandboxEnv } from '../../service';
import { offerRoutes } from '../offerRoutes';
import { needsShopper } from './access';
import { languageOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

const OFFERS = '/:version{v3}/:site/:language/offers/:userId';

export const loyaltyOfferRoutes = (app: Hono<SandboxEnv>): void =>
  offerRoutes(app, {
    categories: `${OFFERS}/getCategories`,
    merchant: [`${OFFERS}/merchantdetails`],
    outlets: `${OFFERS}/outlets`,
    redeem: `${OFFERS}/redeem`,
    card: `${USER}/cbcc/accountCreation`,
    needsShopper,
    languageOf,
    merchantIdOf: (c) => c.req.query('merchantId'),
    // A refusal that carries a text becomes a 400 with that text; one without stands for an
    // unknown merchant and becomes a 404.
    refuse: (c, why) =>
      'text' in why
        ? refuse(c, 400, 'OfferError', why.text)
        : refuse(c, 404, 'UnknownResourceError', 'There is no such merchant'),
  });
