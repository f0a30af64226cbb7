import { removeEmptyValues } from '@/api/removeEmptyValues';
import { UserSelector } from '@/features/session/state/UserSelector';
import { askKit } from '@/platform/OutsideKit';
import { getState } from '@/store/getState';
import { listIn } from '@/utils/listIn';
import { parseJson } from '@/utils/parseJson';
import { withTimeout } from '@/utils/withTimeout';
import { BloomreachNotifications } from '../models/BloomreachNotifications';
import type { Notifications } from '../models/Notifications';

type Json = Record<string, unknown>;

/** The shopper is named before each question, because somebody else may have signed in. */
function shopper(): string {
  const profile = UserSelector.getUserProfile(getState());
  return profile?.email || profile?.uid || '';
}

/** Milliseconds to wait for one kit: the other may have messages. */
const TIMEOUT_MS = 3000;

export async function fetchMessages(kit: 'Engagement' | 'MoEngage'): Promise<Json[]> {
  const answer = await withTimeout(TIMEOUT_MS, askKit(kit, 'getInbox', shopper()));
  // On one kind of phone it is JSON as a text.
  return removeEmptyValues(listIn<Json>(Object(parseJson(answer))) ?? []);
}

export async function markAsRead(message: Notifications | BloomreachNotifications): Promise<void> {
  const isEngagement = message instanceof BloomreachNotifications;
  await askKit(isEngagement ? 'Engagement' : 'MoEngage', 'markAsRead', shopper(), message.id);
  if (isEngagement) askKit('Engagement', 'trackOpened', shopper(), message.id).catch(() => {});
}
