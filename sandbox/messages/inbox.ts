import { nameOf, type ShopperName } from '../catalogue/shoppers';
import { findAccount } from '../people/accounts';
import { type World, worldState } from '../world';

const DAY = 24 * 60 * 60 * 1000;

/** The kit that brings a message to the app. */
export type InboxKit = 'MoEngage' | 'Engagement';

/** A message in the app's inbox. */
export interface InboxMessage {
  id: string;
  kit: InboxKit;
  at: number;
  title: string;
  text: string;
  /** Target of a press; may be empty. */
  link: string;
  isRead: boolean;
}

type Row = [kit: InboxKit, daysAgo: number, title: string, text: string, link: string, isRead?: true];

/** Messages that some shoppers got before today, in their own language. */
const rows: Partial<Record<ShopperName, Row[]>> = {
  layla: [
    ['MoEngage', 0, 'New In this week', 'Sixty-five new pieces have arrived.', '/c/znedits-season-new'],
    ['Engagement', 2, 'Your points are waiting', 'Use them with your next order.', '/ovanti'],
    ['MoEngage', 5, 'How was your order?', 'Tell others what you think of it.', '/orders/online', true],
    ['Engagement', 9, 'Opening hours', 'Our stores open at noon on Friday.', '', true],
    ['Engagement', 20, 'Welcome', 'Good to have you here.', '/department/women', true],
  ],
  saudi: [
    ['MoEngage', 0, 'وصل حديثًا هذا الأسبوع', 'خمس وستون قطعة جديدة في انتظارك.', '/c/znedits-season-new'],
    ['Engagement', 3, 'نقاطك في انتظارك', 'استخدمها في طلبك القادم.', '/ovanti'],
    ['Engagement', 18, 'أهلًا بك', 'يسعدنا انضمامك إلينا.', '/department/women', true],
  ],
  kuwaiti: [
    ['MoEngage', 1, 'وصل حديثًا هذا الأسبوع', 'خمس وستون قطعة جديدة في انتظارك.', '/c/znedits-season-new'],
    ['Engagement', 6, 'مواعيد العمل', 'تفتح متاجرنا يوم الجمعة عند الظهر.', '', true],
  ],
};

/** Inboxes by the account's e-mail address. */
const inboxesIn = worldState('inboxes', () => new Map<string, InboxMessage[]>());

/** Newest first. */
export function inboxOf(world: World, email: string): InboxMessage[] {
  const name = nameOf(email);
  const account = findAccount(world, email);
  const site = `/${account?.country}/${account?.language}`;
  const past = ((name && rows[name]) ?? []).map(
    ([kit, daysAgo, title, text, link, isRead = false], at, all) => ({
      id: String(all.length - at),
      kit,
      at: Date.now() - daysAgo * DAY,
      title,
      text,
      link: link && site + link,
      isRead,
    }),
  );
  const inbox = inboxesIn(world).get(email) ?? past;
  inboxesIn(world).set(email, inbox);
  return inbox;
}

export function sendToInbox(
  world: World,
  email: string,
  message: Pick<InboxMessage, 'kit' | 'title' | 'text' | 'link'>,
): void {
  const inbox = inboxOf(world, email);
  inbox.unshift({ ...message, id: String(inbox.length + 1), at: Date.now(), isRead: false });
}
