import { choice, service } from '../service';
import { keep } from '../world';

const KEY = /^[\w-]{37,39}$/;
/** For each update, the build that it is for and its number. */
const LABELS: Record<string, string> = { optional: '41200_1', mandatory: '41200_2', broken: '41200_3' };

/** Brings new scripts to installed apps. */
export const updates = service(
  'updates',
  'Over-the-air updates',
  [choice('published', 'Published update', 'none', 'optional', 'mandatory', 'broken')],
  (app) => {
    app.get('/check', (c) => {
      const { deploymentKey = '', running } = c.req.query();
      if (!KEY.test(deploymentKey)) return c.json({ error: 'There is no such deployment' }, 404);
      const published = c.var.setting('published');
      const label = LABELS[published];
      if (!label || label === running) return c.json({});
      return c.json({
        update: { label, isMandatory: published !== 'optional', isBroken: published === 'broken' },
      });
    });
    /** An update that is running well. */
    app.post('/ready', async (c) => {
      keep(c.var.world.events, { at: Date.now(), kind: 'scripts', payload: await c.req.json() });
      return c.body(null, 204);
    });
  },
);
