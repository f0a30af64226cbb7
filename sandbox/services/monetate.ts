import { service } from '../service';
import { keep } from '../world';
import { decide } from './monetate/decide';
import { decideRequest, eventsOfType } from './monetate/decideRequest';
import { monetateSwitches } from './monetate/switches';
import { picturesOf } from './search/pictureAddress';

/**
 * The personalisation engine: decides about rails and experiences, as set in the panel. Like the real one it
 * refuses a request that does not keep to the published format.
 */
export const monetate = service('monetate', 'Personalisation', monetateSwitches, (app) => {
  app.post('/api/engine/v1/decide/varnel', async (c) => {
    const { success, data: request, error } = decideRequest.safeParse(await c.req.json().catch(() => null));
    if (!success) {
      const errors = error.issues.map(({ path, message }) => ({ path: path.join('.'), message }));
      return c.json({ meta: { code: 400, errors }, data: {} }, 400);
    }
    for (const record of request.events.filter(({ eventType }) => eventType.includes(':record:'))) {
      keep(c.var.world.events, { at: Date.now(), kind: 'monetate', payload: record });
    }
    const says = c.var.setting('answer');
    const questions = eventsOfType(request, 'monetate:decision:DecisionRequest');
    const responses = questions.map(({ requestId }) => ({
      requestId,
      actions: decide(request, c.var.setting, picturesOf(c.req.url)),
    }));
    return c.json({
      meta: { code: says === 'its code as a text' ? '200' : 200 },
      data: says === 'no responses' ? {} : { responses },
    });
  });
});
