import type { Hono } from 'hono';
import { type ConceptCode, concepts } from '../../catalogue/concepts';
import type { SandboxEnv } from '../../service';
import { worldState } from '../../world';
import { needsShopper, shopperOf } from './access';
import { countryOf, formOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

const SUBSCRIPTIONS = '/:version{v[23]}/:site/:language/customer/subscriptions';

/** By account: the store brands that may write. */
const subscriptionsOf = worldState('subscriptions', () => new Map<string, Set<ConceptCode>>());
/** By account: the phones that get its messages. */
const devicesOf = worldState('notification devices', () => new Map<string, Set<string>>());

/** Who may write to a shopper, and on which phones. */
export function choiceRoutes(app: Hono<SandboxEnv>): void {
  app.get(SUBSCRIPTIONS, needsShopper, (c) => {
    const chosen = subscriptionsOf(c.var.world).get(shopperOf(c)!.id) ?? new Set(['zento']);
    const language = c.req.param('language') === 'ar' ? 'ar' : 'en';
    const offered = Object.values(concepts).filter(({ countries }) => countries.includes(countryOf(c)));
    return c.json({
      language,
      qrtConceptSubscriptionData: offered.map(({ code, name }) => ({
        isSelected: chosen.has(code),
        qrtConceptData: {
          code: code.toUpperCase(),
          name: name[language],
          imageUrl: `//${c.req.header('host')}/svc/pictures/concepts/${code}/logo_${language}.png`,
          subscriptionColumnName: `${code}Subscription`,
          url: '',
        },
      })),
    });
  });
  app.post(SUBSCRIPTIONS, needsShopper, async (c) => {
    const { communications } = await c.req.json<{
      communications?: { isSelected: boolean; subscriptionColumnName: string }[];
    }>();
    if (!communications) return c.json({ subscriptionResult: false });
    const chosen = communications.filter(({ isSelected }) => isSelected);
    const codes = chosen.map(({ subscriptionColumnName }) =>
      subscriptionColumnName.replace('Subscription', ''),
    );
    subscriptionsOf(c.var.world).set(shopperOf(c)!.id, new Set(codes as ConceptCode[]));
    return c.json({ subscriptionResult: true });
  });

  for (const path of ['addNotifDevice', 'removeNotifDevice']) {
    app.post(`${USER}/${path}`, needsShopper, async (c) => {
      const { deviceId } = await formOf(c);
      if (!deviceId) return refuse(c, 400, 'ValidationError', 'The device is missing');
      const all = devicesOf(c.var.world);
      const own = all.get(shopperOf(c)!.id) ?? new Set();
      if (path === 'addNotifDevice') own.add(deviceId);
      else own.delete(deviceId);
      all.set(shopperOf(c)!.id, own);
      return c.body(null, 204);
    });
  }
}
