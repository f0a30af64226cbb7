import type { Context, Hono } from 'hono';
import { type Area, type Region, regions } from '../catalogue/places';
import type { Language } from '../catalogue/types';
import { Refusal } from '../Refusal';
import type { SandboxEnv } from '../service';

const languageOf = (c: Context<SandboxEnv>): Language =>
  (c.req.param('language') ?? c.req.query('lang')) === 'ar' ? 'ar' : 'en';

/** Regions and areas in the words of a back end. */
interface Words {
  region: (region: Region, language: Language) => object;
  area: (area: Area, language: Language, region: Region) => object;
}

export const hybrisPlaces = {
  region: ({ code, name, country, warehouse }, language) => ({
    isocode: code,
    isocodeShort: code,
    name: name[language],
    countryIso: country.toUpperCase(),
    warehouseCode: warehouse,
  }),
  area: ({ code, name, latitude, longitude, storeCode }, language) => ({
    code,
    name: name[language],
    latitude: String(latitude),
    longitude: String(longitude),
    rmsStoreCode: storeCode,
  }),
} satisfies Words;

export const broadleafPlaces: Words = {
  region: ({ code, name, warehouse }, language) => ({
    isocode: code,
    isoShortCode: code,
    name: name[language],
    warehouseCode: warehouse,
  }),
  area: ({ code, name, latitude, longitude, storeCode, zone }, language, { warehouse }) => ({
    isocode: code,
    isoShortCode: code,
    name: name[language],
    latitude: String(latitude),
    longitude: String(longitude),
    rmsStoreCode: storeCode,
    warehouseCode: warehouse,
    deliveryZone: zone,
  }),
};

/** Regions and their areas, as the address forms offer them. */
export const locationRoutes =
  (base: string, words: Words) =>
  (app: Hono<SandboxEnv>): void => {
    app.get(`${base}/regions`, (c) => {
      const country = c.req.query('country')?.toLowerCase();
      const found = regions.filter((region) => region.country === country);
      if (found.length === 0) throw new Refusal('unknown area');
      return c.json(found.map((region) => words.region(region, languageOf(c))));
    });

    app.get(`${base}/areas`, (c) => {
      const region = regions.find(({ code }) => code === c.req.query('region'));
      if (!region) throw new Refusal('unknown area');
      return c.json(region.areas.map((area) => words.area(area, languageOf(c), region)));
    });
  };
