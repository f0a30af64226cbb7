import { ConfigHelper } from '@/config/ConfigHelper';
import { openFromOutside, targetIn } from '@/navigation/incomingLinks';
import { readAddress } from '@/navigation/links/address';
import type { AttributedLink } from '@/platform/AttributedLinksTypes';
import { askKit } from '@/platform/OutsideKit';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { decodeAddress } from '@/utils/decodeAddress';
import { Logger } from '@/utils/Logger';
import { trackCampaignURL } from './campaigns';

type Params = NonNullable<AttributedLink['params']>;

const SCREEN = 'notification';
const LAST_CLICK = 'LAST_ATTRIBUTED_CLICK';
const CACHED = '+rn_cached_initial_event';

const textAt = (params: Params, key: string): string => String(params[key] ?? '');

function targetOf(params: Params): string {
  const platformLink = isHybris ? '' : textAt(params, `$${PlatformUtils.getPlatform()}_url`);
  return textAt(params, '$canonical_url') || textAt(params, '$canonical_identifier') || platformLink;
}

/** True once for each link: after a failure the kit reports its last one again. */
async function takeNewLink(params: Params, isAfterFailure: boolean): Promise<boolean> {
  const time = textAt(params, '+click_timestamp');
  const click = time || textAt(params, '+non_branch_link');
  if (!click) return true;
  const isKnown = (await LocalStorage.get(LAST_CLICK)) === click;
  if (!isKnown) await LocalStorage.set(LAST_CLICK, click);
  // A link without a time may have been pressed again.
  return !isKnown || (!time && !isAfterFailure);
}

/** A link that the attribution kit has brought: its campaign is reported, and it opens like any other. */
export async function openAttributedLink({ error, params: linkParams }: AttributedLink): Promise<void> {
  if (error) Logger.info('The attribution kit has no link', error);
  if (error && isHybris) return;
  const lastParams = () => askKit<Params | null>('Branch', 'getLatestReferringParams');
  const params = (error ? await lastParams() : linkParams) ?? {};
  const isLate =
    !isHybris && PlatformUtils.isAndroid() && ConfigHelper.enableRNCachedUrl() && !params[CACHED];
  if (isLate || !(await takeNewLink(params, Boolean(error)))) return;

  const isStrict = ConfigHelper.isShouldValidateTrackingObject();
  const foreign = textAt(params, '+non_branch_link');
  if (foreign) trackCampaignURL(readAddress(foreign).parameter('campaign_url') || foreign, SCREEN, isStrict);
  const target = foreign ? targetIn(foreign) : params['+clicked_branch_link'] ? targetOf(params) : '';
  if (!target) return;
  if (!foreign && PlatformUtils.isAndroid()) trackCampaignURL(target, SCREEN, isStrict);
  openFromOutside(ConfigHelper.shouldSendDecodedURLFromBranch() ? decodeAddress(target) : target);
}
