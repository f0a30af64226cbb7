import type { Hono } from 'hono';
import type { SandboxEnv } from '../../service';
import { stationsAround } from '../stationRecord';
import { languageOf, needsContext } from './access';

/** The partner's shops around a place, as the checkout service passes them on. */
export function collectionPointRoutes(app: Hono<SandboxEnv>): void {
  app.get('/api/checkout-operations/collection-points/:latitude/:longitude', needsContext, (c) => {
    const [latitude, longitude] = [Number(c.req.param('latitude')), Number(c.req.param('longitude'))];
    const stations = stationsAround({ latitude, longitude, language: languageOf(c) });
    return c.json(stations.map(({ id: _, ...record }) => record));
  });
}
