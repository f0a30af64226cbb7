import { service } from '../service';
import { keep, type ReceivedEvent } from '../world';

/** In the order in which they were sent: requests overtake one another. */
function add(events: ReceivedEvent[], event: ReceivedEvent): void {
  keep(events, event);
  events.sort((one, other) => one.at - other.at);
}

/** Takes whatever an analytics, engagement or crash kit would be told, for the panel and for journeys. */
export const events = service('events', 'Events and performance log', [], (app) => {
  /** The performance log wants to know which build reports. */
  app.post('/performance/ae/en/', async (c) => {
    const isNamed = c.req.header('x_qrt_oattr_code') && c.req.header('x_qrt_oattr_type');
    if (!isNamed) return c.json({ error: 'The headers do not tell which build reports' }, 400);
    add(c.var.world.events, { at: Date.now(), kind: 'performance', payload: await c.req.json() });
    return c.json({});
  });

  app.post('/:kind', async (c) => {
    const at = Number(c.req.query('sentAt')) || Date.now();
    add(c.var.world.events, { at, kind: c.req.param('kind'), payload: await c.req.json() });
    return c.body(null, 204);
  });
});
