import { removeEmptyValues } from '@/api/removeEmptyValues';
import { UserSelector } from '@/features/session/state/UserSelector';
import { askKit } from '@/platform/OutsideKit';
import { getState } from '@/store/getState';
import { parseJson } from '@/utils/parseJson';
import { withTimeout } from '@/utils/withTimeout';
import type { BloomreachNotifications } from '../models/BloomreachNotifications';
import type { Notifications } from '../models/Notifications';

type Json = Record<string, unknown>;

/** The shopper is named before each question, because somebody else may have signed in. */
function shopper(): string {
  const profile = UserSelector.getUserProfile(getState());
  return profile?.email || profile?.uid || '';
}

/** Milliseconds to wait for one kit: the other may have messages. */
const TIMEOUT_MS = 3000;

const fetchMessages = async (kit: 'Engagement' | 'MoEngage'): Promise<Json[]> =>
  listIn(await withTimeout(TIMEOUT_MS, askKit(kit, 'getInbox', shopper())));

/** Reads the messages. The kit answers with JSON as a text on one kind of phone. */
function listIn(answer: unknown): Json[] {
  const list = parseJson(answer);
  return Array.isArray(list) ? removeEmptyValues(list) : [];
}

export const moengageInbox = {
  list: () => fetchMessages('MoEngage'),
  markAsRead: ({ id }: Notifications): Promise<void> => askKit('MoEngage', 'markAsRead', shopper(), id),
};

export const engagementInbox = {
  list: () => fetchMessages('Engagement'),
  async markAsRead({ id }: BloomreachNotifications): Promise<void> {
    await askKit('Engagement', 'markAsRead', shopper(), id);
    askKit('Engagement', 'trackOpened', shopper(), id).catch(() => {});
  },
};
