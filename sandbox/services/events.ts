import { type KitCall, takeKitCall } from '../kits/kitCalls';
import { service } from '../service';
import { keep, type ReceivedEvent } from '../world';

/** Collects everything sent to analytics, engagement and crash kits, for the panel and for journeys. */
export const events = service('events', 'Events and performance log', [], (app) => {
  /** The performance log wants to know which build reports. */
  app.post('/performance/ae/en/', async (c) => {
    const isNamed = c.req.header('x_qrt_oattr_code') && c.req.header('x_qrt_oattr_type');
    if (!isNamed) return c.json({ error: 'The headers do not tell which build reports' }, 400);
    keep(c.var.world.events, { at: Date.now(), kind: 'performance', payload: await c.req.json() });
    return c.json({});
  });

  app.post('/', async (c) => {
    for (const entry of await c.req.json<(ReceivedEvent | KitCall)[]>()) {
      if ('kit' in entry) takeKitCall(c.var.world, entry);
      else keep(c.var.world.events, entry);
    }
    return c.body(null, 204);
  });
});
