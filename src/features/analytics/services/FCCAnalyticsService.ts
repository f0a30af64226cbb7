import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { pause } from '@/platform/pause';
import { Logger } from '@/utils/Logger';

const ATTEMPTS = 5;
const TIMEOUT_MS = 5000;
const FIRST_PAUSE = 1000;

/** Each pause is about twice the one before. */
async function send(url: string, kind: string, data?: object, attempt = 1): Promise<void> {
  try {
    await outsideClient('', TIMEOUT_MS).request({ method: 'post', url, data });
  } catch (error) {
    if (attempt === ATTEMPTS) {
      Logger.info(`The retail-media network was not told of a ${kind}`, error);
      return;
    }
    await pause(FIRST_PAUSE * 2 ** (attempt - 1) * (0.5 + Math.random()));
    await send(url, kind, data, attempt + 1);
  }
}

/** The network's own host expects the rest of its address unencoded. */
const tell = (kind: string, tracker: string, times: Record<string, number> = {}): Promise<void> => {
  const values = Object.entries({ '[EVENTTIME]': Date.now(), ...times });
  const address = values.reduce((text, [name, time]) => text.replaceAll(name, String(time)), tracker);
  return send(`${ConfigHelper.getImpressionMapperFCCURL()}?url=${address}`, kind);
};

/** Reports sponsored products to the retail-media network. Nothing waits for it or fails with it. */
export const FCCAnalyticsService = {
  trackClickEvent: (tracker: string) => tell('click', tracker),
  trackImpressionEvent: (tracker: string) => tell('impression', tracker),
  trackViewEvent: (tracker: string, start: number, end: number) =>
    tell('view', tracker, { '[STARTTIME]': start, '[ENDTIME]': end }),
  trackPurchaseEvent(purchase: object): Promise<void> {
    const { purchaseMapperFCCURL = '' } = ConfigHelper.bloomreachConfig() ?? {};
    return purchaseMapperFCCURL ? send(purchaseMapperFCCURL, 'purchase', purchase) : Promise.resolve();
  },
};
