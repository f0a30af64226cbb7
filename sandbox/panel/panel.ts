/*
 * Builds the Hono app that serves the control page, reads state and lists, and passes actions on
 * to the world. Whoever mounts it must set the world in the context variables first, as the
 * handlers take it from there. Actions go through one wrapper, which answers with the whole new
 * state, so a client needs no second request to refresh.
 */
import { type Context, Hono } from 'hono';
import type { SandboxEnv } from '../service';
import { page } from './page';
import type { SteeredWorld } from './SteeredWorld';

type PanelEnv = SandboxEnv & { Variables: { world: SteeredWorld } };

/** The page that controls the sandbox, and the same actions as JSON for journeys. */
export function panel(): Hono<PanelEnv> {
  const app = new Hono<PanelEnv>();

  /** Runs an action and returns the new state, or the reason for a refusal. */
  const does =
    (act: (world: SteeredWorld, c: Context<PanelEnv>) => void | Promise<void>) =>
    async (c: Context<PanelEnv>) => {
      const { world } = c.var;
      try {
        // Awaited inside the try, so that a rejected promise, such as one from a body that isn't
        // JSON, also ends as a 400.
        await act(world, c);
      } catch (error) {
        return c.json({ error: (error as Error).message }, 400);
      }
      return c.json(world.describe());
    };

  app.get('/', (c) => c.html(page));
  app.get('/state', (c) => c.json(c.var.world.describe()));
  app.get('/lists/:list', (c) => c.json(c.var.world.rows(c.req.param('list'))));

  app.post(
    '/services/:name',
    does(async (world, c) => world.steer(c.req.param('name')!, await c.req.json())),
  );
  app.post(
    '/lists/:list/press',
    does(async (world, c) => {
      const { id, button } = await c.req.json<{ id: string; button: string }>();
      world.press(c.req.param('list')!, id, button);
    }),
  );
  app.post(
    '/lists/:list/add',
    does(async (world, c) => world.add(c.req.param('list')!, await c.req.json())),
  );
  app.post(
    '/reset',
    does((world) => world.reset()),
  );

  return app;
}
