import type { Hono } from 'hono';
import { concepts } from '../../catalogue/concepts';
import { devicesOf } from '../../messages/devices';
import { chooseNewsletters, newslettersOf } from '../../people/newsletters';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsShopper } from './access';
import { countryOf, formOf, languageOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

const SUBSCRIPTIONS = '/:version{v[23]}/:site/:language/customer/subscriptions';

/** Newsletters, messages and the phones that get them. */
export function choiceRoutes(app: Hono<SandboxEnv>): void {
  app.get(SUBSCRIPTIONS, needsShopper, (c) => {
    const newsletters = newslettersOf(c.var.world, shopperOf(c)!.email);
    const language = languageOf(c);
    const offered = Object.values(concepts).filter(({ countries }) => countries.includes(countryOf(c)));
    return c.json({
      qrtConceptSubscriptionData: offered.map(({ code, name }) => ({
        isSelected: newsletters.includes(`${code}-${countryOf(c)}`),
        qrtConceptData: {
          code: code.toUpperCase(),
          name: name[language],
          imageUrl: `//${c.req.header('host')}/svc/images/concepts/${code}/logo_${language}.png`,
          subscriptionColumnName: `${code}Subscription`,
        },
      })),
    });
  });
  app.post(SUBSCRIPTIONS, needsShopper, async (c) => {
    const { communications } = await c.req.json<{
      communications?: { isSelected: boolean; subscriptionColumnName: string }[];
    }>();
    if (!communications) return c.json({ subscriptionResult: false });
    const shops = communications
      .filter(({ isSelected }) => isSelected)
      .map(({ subscriptionColumnName: column }) => `${column.replace('Subscription', '')}-${countryOf(c)}`);
    chooseNewsletters(c.var.world, shopperOf(c)!.email, shops);
    return c.json({ subscriptionResult: true });
  });

  for (const path of ['addNotifDevice', 'removeNotifDevice']) {
    app.post(`${USER}/${path}`, needsShopper, async (c) => {
      const { notifDeviceId } = await formOf(c);
      if (!notifDeviceId) return refuse(c, 400, 'ValidationError', 'The device is missing');
      const devices = devicesOf(c.var.world, shopperOf(c)!.id);
      if (path === 'addNotifDevice') devices.add(notifDeviceId);
      else devices.delete(notifDeviceId);
      return c.body(null, 204);
    });
  }
}
