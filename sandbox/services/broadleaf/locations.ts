/*
 * Answers two lookups for address forms from the catalogue of places: the regions of a country and
 * the areas of one region. Names follow the language of the request, and an area carries the
 * warehouse code of its region. An unknown country or region ends in a thrown Refusal, never in an
 * empty list of regions.
 */
import type { Hono } from 'hono';
import { regions } from '../../catalogue/places';
import { Refusal } from '../../Refusal';
import type { SandboxEnv } from '../../service';
import { languageOf } from './access';

const LOCATIONS = '/api/locations';

/** Regions and their areas, as the address forms offer them. */
export function locationRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${LOCATIONS}/regions`, (c) => {
    // Regions hold their country in lower case, so "KW" finds those of "kw". Without the parameter
    // nothing matches, and the request is refused.
    const country = c.req.query('countryIso')?.toLowerCase();
    const countryRegions = regions.filter((region) => region.country === country);
    if (countryRegions.length === 0) throw new Refusal('unknown area');
    return c.json(
      countryRegions.map(({ code, name, warehouse }) => ({
        isocode: code,
        isoShortCode: code,
        name: name[languageOf(c)],
        warehouseCode: warehouse,
      })),
    );
  });

  app.get(`${LOCATIONS}/areas`, (c) => {
    // Unlike the country, the region code must match exactly, including its case.
    const region = regions.find(({ code }) => code === c.req.query('region'));
    if (!region) throw new Refusal('unknown area');
    return c.json(
      region.areas.map(({ code, name, latitude, longitude, storeCode, zone }) => ({
        isocode: code,
        isoShortCode: code,
        name: name[languageOf(c)],
        latitude,
        longitude,
        rmsStoreCode: storeCode,
        warehouseCode: region.warehouse,
        deliveryZone: zone,
      })),
    );
  });
}
