import type { Context } from 'hono';
import type { CountryCode } from '../catalogue/concepts';
import { countries } from '../catalogue/countries';
import { type Area, findArea } from '../catalogue/places';
import type { Language, Text } from '../catalogue/types';
import { choice, type SandboxEnv, service } from '../service';
import { isInArea, nearestArea, regionName, searchAreas } from './geocoding/places';

const POINT = /^\s*(-?\d+(?:\.\d+)?)\s*,\s*(-?\d+(?:\.\d+)?)\s*$/;

const governorate = ({ en, ar }: Text): Text => ({ en: `${en} Governorate`, ar: `محافظة ${ar}` });

/** The map's names of provinces are longer than the shop's. */
const OFFICIAL: Partial<Record<CountryCode, (province: Text) => Text>> = {
  sa: ({ en, ar }) => ({ en: `${en} Province`, ar: `منطقة ${ar}` }),
  kw: governorate,
  bh: governorate,
  om: governorate,
  eg: governorate,
};

/** The shop's Saudi regions are cities. These lie in provinces of other names. */
const PROVINCES: Record<string, Text> = {
  JED: { en: 'Makkah', ar: 'مكة المكرمة' },
  TIF: { en: 'Makkah', ar: 'مكة المكرمة' },
  DMM: { en: 'Eastern', ar: 'الشرقية' },
  KHB: { en: 'Eastern', ar: 'الشرقية' },
  AHB: { en: 'Aseer', ar: 'عسير' },
};

const component = (long_name: string, short_name: string, ...types: string[]) => ({
  long_name,
  short_name,
  types,
});

/** Real maps name no neighbourhood for many points, only the city and province around them. */
function resultOf(place: Area, language: Language, isNeighbourhoodKnown = true) {
  const { code, country, region, latitude, longitude } = place;
  const name = place.name[language];
  const city = regionName(place)[language];
  const shortProvince = PROVINCES[region] ?? regionName(place);
  const province = (OFFICIAL[country]?.(shortProvince) ?? shortProvince)[language];
  const land = countries[country].name[language];
  return {
    address_components: [
      ...(isNeighbourhoodKnown
        ? [component(name, name, 'political', 'sublocality', 'sublocality_level_1')]
        : []),
      ...(country === 'sa' || country === 'ae' ? [component(city, city, 'locality', 'political')] : []),
      component(province, province, 'administrative_area_level_1', 'political'),
      component(land, country.toUpperCase(), 'country', 'political'),
    ],
    formatted_address: [...(isNeighbourhoodKnown ? [name] : []), city, land].join(
      language === 'ar' ? '، ' : ', ',
    ),
    geometry: { location: { lat: latitude, lng: longitude } },
    place_id: code,
  };
}

const languageOf = (c: Context<SandboxEnv>): Language => (c.req.query('language') === 'ar' ? 'ar' : 'en');

/** The places for a text, or the one at a point. That comes twice, because the real service adds wider areas. */
function find(c: Context<SandboxEnv>) {
  const language = languageOf(c);
  const query = c.req.query('address') ?? c.req.query('latlng') ?? '';
  const point = POINT.exec(query);
  if (!point) return searchAreas(query).map((area) => resultOf(area, language));
  const [latitude, longitude] = [Number(point[1]), Number(point[2])];
  const area = nearestArea(latitude, longitude);
  const isKnown = isInArea(area, latitude, longitude);
  const isSwapped = c.var.setting('results') === 'first in the other script';
  const otherLanguage = language === 'en' ? 'ar' : 'en';
  return [isSwapped ? otherLanguage : language, language].map((one) => resultOf(area, one, isKnown));
}

/** Addresses and points of the map. */
export const geocoding = service(
  'geocoding',
  'Geocoding',
  [choice('results', 'Results', 'as asked', 'first in the other script', 'only one', 'none')],
  (app) => {
    app.use(async (c, next) =>
      c.req.query('key') ? next() : c.json({ status: 'REQUEST_DENIED', results: [], predictions: [] }),
    );
    app.get('/maps/api/geocode/json', (c) => {
      const most = { 'only one': 1, none: 0 }[c.var.setting('results')];
      const results = find(c).slice(0, most);
      return c.json({ status: results.length ? 'OK' : 'ZERO_RESULTS', results });
    });
    app.get('/maps/api/place/autocomplete/json', (c) => {
      const language = languageOf(c);
      const [, country] = /^country:([a-z]{2})$/.exec(c.req.query('components') ?? '') ?? [];
      const areas = searchAreas(c.req.query('input') ?? '');
      const predictions = areas
        .filter((area) => !country || area.country === country)
        .map((area) => ({
          description: resultOf(area, language).formatted_address,
          place_id: area.code,
        }));
      return c.json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
    });
    app.get('/maps/api/place/details/json', (c) => {
      const area = findArea(c.req.query('place_id') ?? '');
      return c.json(area ? { status: 'OK', result: resultOf(area, languageOf(c)) } : { status: 'NOT_FOUND' });
    });
  },
);
