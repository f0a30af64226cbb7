import { service } from '../service';
import { keep } from '../world';

/** Takes whatever an analytics, engagement or crash kit would be told, for the panel and for journeys. */
export const events = service('events', 'Events', [], (app) => {
  app.post('/:kind', async (c) => {
    keep(c.var.world.events, { at: Date.now(), kind: c.req.param('kind'), payload: await c.req.json() });
    return c.body(null, 204);
  });
});
