import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ConceptCode } from '@/config/countries';
import { generateOnce } from '@/storage/generateOnce';
import { messageOf } from '@/store/request';
import { generateUUID } from '@/utils/generateUUID';
import { Logger } from '@/utils/Logger';
import { isTrackingAllowed } from './askForTracking';

const SSP = 'Xym';
const DAY = 86_400;

/** The identity partner's ids of the store brands. */
const BRANDS: Record<ConceptCode, string> = {
  tillo: 'plan0002',
  pellan: 'plan0003',
  korvi: 'plan0004',
  dovrin: 'plan0005',
  zento: 'plan0006',
  razzel: 'plan0007',
  nuvella: '',
  ombrin: '',
  fennick: '',
  voltari: '',
};

type SyncedScreen = 'home' | 'my_account' | 'pdp';

const partnerId = generateOnce('ADVERTISING_PARTNER_ID', generateUUID);
let isPartnerTold = false;

/** The status alone says whether the advertising network knows the phone. */
async function attempt(name: string, path: string, params: object): Promise<void> {
  try {
    const client = outsideClient(ConfigHelper.getNovatiqUrl());
    const { status } = await client.call({ method: 'get', url: path, params });
    if (status === 204) Logger.info(name, 'The phone is in another network');
    else if (status !== 200) Logger.info(name, `Unexpected status ${status}`);
  } catch (error) {
    Logger.info(name, messageOf(error));
  }
}

/** Helps advertisements of the shop's brands to reach the right people. Sends a new id with each screen. */
export const HyperIdService = {
  async fireHyperId(screen: SyncedScreen): Promise<void> {
    if (!ConfigHelper.isNovatiqEnabled() || !(await isTrackingAllowed())) return;
    const ssphost = ConfigHelper.getConceptName();
    const sptoken = generateUUID();
    await attempt('Hyper ID sync was not successful', '/sync', { sptoken, sspid: SSP, ssphost, screen });
    if (isPartnerTold) return;
    isPartnerTold = true;
    await attempt('The advertising partner was not told', '/partner', {
      zenithid: await partnerId(),
      brandid: BRANDS[ssphost],
      consent: Math.floor(Date.now() / 1000) + DAY,
      tcf: '',
    });
  },
};
