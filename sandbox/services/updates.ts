import { choice, service } from '../service';
import { keep } from '../world';

const KEY = /^[\w-]{37,39}$/;

/** Brings new scripts to installed apps. */
export const updates = service(
  'updates',
  'Over-the-air updates',
  [choice('published', 'Published update', 'none', 'optional', 'mandatory', 'broken')],
  (app) => {
    app.get('/check', (c) => {
      const { deploymentKey = '', running } = c.req.query();
      if (!KEY.test(deploymentKey)) return c.json({ error: 'There is no such deployment' }, 404);
      const label = c.var.setting('published');
      if (label === 'none' || label === running) return c.json({});
      return c.json({ update: { label, isMandatory: label !== 'optional', isBroken: label === 'broken' } });
    });
    /** An update that is running well. */
    app.post('/ready', async (c) => {
      keep(c.var.world.events, { at: Date.now(), kind: 'scripts', payload: await c.req.json() });
      return c.body(null, 204);
    });
  },
);
