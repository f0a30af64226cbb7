import { countryCodes } from '../catalogue/concepts';
import { service } from '../service';
import { stationsAround } from './stationRecord';

const KEY = 'sandbox';

/** The partner with collection points. The Hybris root asks it directly. */
export const collectionPoints = service('collectionpoints', 'Collection points', [], (app) => {
  app.get('/api/v0.2/client/collectionpoint/list', (c) => {
    const { lat, lon, lang, cod, appKey, country } = c.req.query();
    if (appKey !== KEY) return c.json({ msg: 'Unknown application', code: 1000, data: [] });
    if (!Number(lat) || !Number(lon)) return c.json({ msg: 'Where?', code: 1002, data: [] }, 400);
    const data = stationsAround({
      latitude: Number(lat),
      longitude: Number(lon),
      language: lang === 'ar' ? 'ar' : 'en',
      country: countryCodes.find((code) => code === country?.toLowerCase()),
      isCash: cod === 'true',
    });
    return c.json({ msg: 'Success', code: 1001, data });
  });
});
