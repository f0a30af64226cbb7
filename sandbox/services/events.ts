import { type KitCall, takeKitCall } from '../kits/kitCalls';
import { service } from '../service';
import { keep, type ReceivedEvent } from '../world';

/** Collects everything sent to analytics, engagement and crash kits, for the panel and for journeys. */
export const events = service('events', 'Events', [], (app) => {
  app.post('/', async (c) => {
    for (const entry of await c.req.json<(ReceivedEvent | KitCall)[]>()) {
      if ('kit' in entry) takeKitCall(c.var.world, entry);
      else keep(c.var.world.events, entry);
    }
    return c.body(null, 204);
  });
});
