/*
 * Reads the places of the catalogue and shapes them for two GET routes, with names in the language
 * of the path. The isocode from a country's regions is the key that the areas route takes as
 * region. A value that matches nothing raises a Refusal rather than giving an empty list.
 */
import type { Context, Hono } from 'hono';
import { type Region, regions } from '../catalogue/places';
import type { Language } from '../catalogue/types';
import { Refusal } from '../Refusal';
import type { SandboxEnv } from '../service';

/**
 * Anything but ar, even a missing value, counts as English.
 */
const languageOf = (c: Context<SandboxEnv>): Language => (c.req.param('language') === 'ar' ? 'ar' : 'en');

export const regionRecord = ({ code, name, country, warehouse }: Region, language: Language) => ({
  isocode: code,
  isocodeShort: code,
  name: name[language],
  countryIso: country.toUpperCase(),
  warehouseCode: warehouse,
});

const SITE = '/v2/:site/:language';

/** Regions and their areas, as the address forms offer them. */
export function locationRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${SITE}/regions`, (c) => {
    // Lowered to fit the stored codes, which regionRecord sends in capitals; without a country no
    // region matches.
    const country = c.req.query('country')?.toLowerCase();
    const countryRegions = regions.filter((region) => region.country === country);
    if (countryRegions.length === 0) throw new Refusal('unknown area');
    return c.json(countryRegions.map((region) => regionRecord(region, languageOf(c))));
  });

  app.get(`${SITE}/areas`, (c) => {
    const region = regions.find(({ code }) => code === c.req.query('region'));
    if (!region) throw new Refusal('unknown area');
    return c.json(
      region.areas.map(({ code, name, latitude, longitude, storeCode }) => ({
        code,
        name: name[languageOf(c)],
        latitude: String(latitude),
        longitude: String(longitude),
        rmsStoreCode: storeCode,
      })),
    );
  });
}
