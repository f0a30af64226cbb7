/*
 * Loads the shopper's inbox messages from one of two kits, or from both together, and counts the
 * unread ones. Settings choose the source on each call, and nothing is cached here, so asking for
 * the unread count runs a full load of its own. Each loader turns the kit's raw records into
 * models and then drops those whose link leads to no accepted place. A merged list can therefore
 * hold models of two classes, which later code tells apart by their class.
 */
import type { BloomreachCdpSettings } from '@/config/accessors/search';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModels } from '@/models/model';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { BloomreachNotifications } from '../models/BloomreachNotifications';
import { Notifications } from '../models/Notifications';
import { fetchMessages } from './inboxKits';

export type InboxMessage = Notifications | BloomreachNotifications;

/** Address of purchases. The Hybris root also shows messages that lead there. */
const ORDERS = '/orders/online';

const isMoengageOn = (): boolean =>
  isHybris ? ConfigHelper.isMoengageEnabled() : Boolean(ConfigHelper.getMoengageConfig());

function isEngagementOn(): boolean {
  const switches: Partial<BloomreachCdpSettings> = ConfigHelper.getBloomreachCdpConfig() ?? {};
  // The roots spell these keys differently ("BloomReach" and "Bloomreach"). Reading the other
  // root's pair would give undefined, which counts as switched off.
  const [isOn, hasInbox] = isHybris
    ? [switches.isBloomReachEnabled, switches.isBloomReachAppInboxEnabled]
    : [switches.isBloomreachEnabled, switches.isBloomreachInboxEnabled];
  return Boolean(isOn && hasInbox);
}

/** A message that leads nowhere is not for this page. */
const leadsTo = (link: string, ...places: string[]): boolean =>
  link !== '' && places.some((place) => link.includes(place));

async function getMoEngageNotifications(): Promise<Notifications[]> {
  // A switched-off kit answers with an empty list, which the merged inbox counts as a success.
  if (!isMoengageOn()) return [];
  const places = [ConfigHelper.getNotificationCenterDeepLinkUrlPrefix(), ...(isHybris ? [ORDERS] : [])];
  const messages = readModels(Notifications, await fetchMessages('MoEngage'));
  return messages.filter(({ deepLinkURL }) => leadsTo(deepLinkURL, ...places));
}

async function getBloomreachNotifications(): Promise<BloomreachNotifications[]> {
  const places = [ConfigHelper.getNotificationCenterDeepLinkUrlPrefix()];
  if (!isHybris) places.push(ConfigHelper.getInAppNPSDeeplink());
  const messages = readModels(BloomreachNotifications, await fetchMessages('Engagement'));
  return messages.filter(({ deepLinkURL }) => leadsTo(deepLinkURL, ...places));
}

/** Messages of both kits. If one kit fails, those of the other still come. */
async function getMergedAppInbox(): Promise<InboxMessage[]> {
  const answers = await Promise.allSettled([getMoEngageNotifications(), getBloomreachNotifications()]);
  const failures = answers.filter(({ status }) => status === 'rejected') as PromiseRejectedResult[];
  // Only a failure of both kits reaches the caller, with the reason of the first, MoEngage.
  if (failures.length === answers.length) throw failures[0].reason;
  for (const { reason } of failures) Logger.warn('Loading a part of the inbox failed', reason);
  // Keeps the order of the calls above: MoEngage's messages come first, and nothing is sorted by
  // time.
  return answers.flatMap((answer): InboxMessage[] => (answer.status === 'fulfilled' ? answer.value : []));
}

async function getNotifications(): Promise<InboxMessage[]> {
  if (ConfigHelper.isMergeAppInboxEnabled()) return getMergedAppInbox();
  return isEngagementOn() ? getBloomreachNotifications() : getMoEngageNotifications();
}

/** The messages that the shop has written into the app. */
export const NotificationRepository = {
  getNotifications,
  getNotificationsUnReadCount: async (): Promise<number> =>
    (await getNotifications()).filter(({ read }) => !read).length,
};
