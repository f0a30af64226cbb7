import { service } from '../service';
import { keep } from '../world';

/** Takes response times and failures, and refuses calls that don't name their build. */
export const performanceLog = service('performance', 'Performance log', [], (app) => {
  app.post('/ae/en/', async (c) => {
    const isNamed = c.req.header('x_qrt_oattr_code') && c.req.header('x_qrt_oattr_type');
    if (!isNamed) return c.json({ error: 'The headers do not tell which build reports' }, 400);
    keep(c.var.world.events, { at: Date.now(), kind: 'performance', payload: await c.req.json() });
    return c.json({});
  });
});
