import { Hono } from 'hono';
import type { SandboxEnv } from '../../service';
import { locationRoutes } from '../locations';
import { checkToken, isSessionSwitchOn } from './access';
import { conceptRoutes } from './concepts';
import { oauthRoutes } from './oauth';
import { refuse } from './refuse';

/** Each adds the routes of one subject. Fixed path parts go before parameters in their place. */
const SUBJECTS = [conceptRoutes, locationRoutes('/v2/:site/:language')];

const APP_IDS = ['ANDROID', 'IPHONE'];

/** The Hybris web services, as they stand behind both roots' hosts. */
export const hybris = new Hono<SandboxEnv>();

oauthRoutes(hybris);

hybris.use(async (c, next) => {
  if (isSessionSwitchOn(c.var.world, 'refuseCountry')) {
    return refuse(c, 403, 'InvalidTerritoryError', 'This territory is not served');
  }
  const appId = c.req.query('appId');
  if (appId !== undefined && !APP_IDS.includes(appId)) {
    return refuse(c, 400, 'ValidationError', `Unknown application: ${appId}`);
  }
  return next();
});
hybris.use(checkToken);

for (const addRoutes of SUBJECTS) addRoutes(hybris);

hybris.all('*', (c) => refuse(c, 404, 'UnknownResourceError', `There is no resource for ${c.req.path}`));
