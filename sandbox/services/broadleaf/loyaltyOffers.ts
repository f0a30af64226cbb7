/*
 * Connects the shared offer routes to this service: its paths, its sign-in check, its form of
 * refusal, and its way to read language and merchant id.
 */
import type { Hono } from 'hono';
import type { SandboxEnv } from '../../service';
import { offerRoutes } from '../offerRoutes';
import { needsMember } from './loyalty';
import { refuse } from './refuse';

const OFFERS = '/api/loyalty/ovantioffers';
/**
 * Also registered with a trailing slash, since Hono by default treats the two paths as different.
 */
const MERCHANT = `${OFFERS}/merchants/:id`;

export const loyaltyOfferRoutes = (app: Hono<SandboxEnv>): void =>
  offerRoutes(app, {
    categories: `${OFFERS}/categories`,
    merchant: [MERCHANT, `${MERCHANT}/`],
    outlets: `${OFFERS}/outlets`,
    redeem: `${OFFERS}/redeem`,
    card: '/api/loyalty/ovanticbcc/statusCheckAndAccountCreation',
    needsShopper: needsMember,
    // Only the start of the header counts: "ar-KW,en" gives Arabic, "en,ar" English.
    languageOf: (c) => (/^ar/.test(c.req.header('accept-language') ?? '') ? 'ar' : 'en'),
    merchantIdOf: (c) => c.req.param('id'),
    refuse: (c, why) =>
      'text' in why ? refuse(c, 400, 'OFFER_REFUSED', why.text) : refuse(c, 404, 'MERCHANT_NOT_FOUND'),
  });
