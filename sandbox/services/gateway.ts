import type { Context, Hono } from 'hono';
import { concepts } from '../catalogue/concepts';
import { publishedSettingsOf } from '../content/publishedSettings';
import { choice, on, type SandboxEnv } from '../service';
import { configurationDocument } from './gateway/configurationDocument';
import { versionDocument } from './gateway/versionDocument';

/** Configuration documents of the commerce gateway. */
export const gatewaySwitches = [
  choice(
    'versionFile',
    'Version file',
    'normal',
    'maintenance',
    'force update',
    'switched off',
    'empty',
    'web page',
    'failing',
  ),
  choice('configuration', 'Remote configuration', 'normal', 'empty', 'web page', 'failing'),
  on('oman', 'Oman is supported'),
];

/** A broken document, by the kind of damage. */
function damaged(c: Context<SandboxEnv>, state: string): Response | undefined {
  if (state === 'empty') return c.body('');
  if (state === 'web page') return c.html('<!doctype html><title>Sign in to the network</title>');
  if (state === 'failing') {
    return c.json({ errors: [{ type: 'GatewayError', message: 'The document store is down' }] }, 503);
  }
  return undefined;
}

/** "zento.json" in a country where Zento sells. */
const isKnown = (country: string, file: string): boolean => {
  const concept = Object.values(concepts).find(({ code }) => `${code}.json` === file);
  return concept?.countries.some((code) => code === country) ?? false;
};

export function gatewayRoutes(app: Hono<SandboxEnv>): void {
  // The roots and their test builds look in different folders.
  for (const folder of ['/mobile/rn', '/rn', '/reactapps']) {
    app.get(`${folder}/ver/:country/:file`, (c) => {
      const { country, file } = c.req.param();
      if (!isKnown(country, file)) return c.json({ errors: [{ type: 'NotFound' }] }, 404);
      const state = c.var.setting('versionFile');
      return damaged(c, state) ?? c.json(versionDocument(c, state));
    });
  }

  app.get('/config/:environment/:country/:file', (c) => {
    const { environment, country, file } = c.req.param();
    if (!isKnown(country, file)) return c.json({ errors: [{ type: 'NotFound' }] }, 404);
    return (
      damaged(c, c.var.setting('configuration')) ?? c.json(configurationDocument(c.var.world, environment))
    );
  });

  /** For tests: publishes settings as an editor would. The app gets them at its next start. */
  app.all('/config', async (c) => {
    Object.assign(publishedSettingsOf(c.var.world), await c.req.json());
    return c.json(publishedSettingsOf(c.var.world));
  });
}
