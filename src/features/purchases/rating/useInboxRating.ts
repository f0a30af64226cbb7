import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Notifications } from '@/features/inbox/models/Notifications';
import type { InboxMessage } from '@/features/inbox/services/NotificationRepository';
import { NotificationSelector } from '@/features/inbox/state/NotificationSelector';
import { NotificationsActions } from '@/features/inbox/state/NotificationsActions';
import type { Order } from '@/features/orders/models/Order';
import type { DeliveryToRate, RatedPart } from '@/features/orders/ratings/RatingTypes';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readAddress } from '@/navigation/links/address';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { loadDeliveryToRate } from './useLinkedRating';

/** Path of the list of orders in links, which differs by root. */
const ORDERS_LINK = /\/(orders|order-history)\/online/;
/** How often the app may ask about one parcel. */
const MAX_COUNT = 2;

/** Number of questions that the app has asked on its own, by order and parcel. */
type Counts = Partial<Record<string, { count: number }>>;

const keyOf = ({ order, parcel }: RatedPart): string => `${order}_${parcel}`;

const receivedAt = (message: InboxMessage): number =>
  message instanceof Notifications
    ? Number(message.additionalData?.MOE_MSG_RECEIVED_TIME ?? Date.now())
    : message.time * 1000;

/** Unread messages can ask how a delivery was. The newest that can still be answered counts. */
async function findDeliveryInInbox(
  messages: readonly InboxMessage[],
  codes: string,
  counts: Counts,
): Promise<DeliveryToRate | undefined> {
  const parts = messages
    .filter(({ read, link }) => !read && ORDERS_LINK.test(link))
    .sort((one, other) => receivedAt(other) - receivedAt(one))
    .map(({ link }) => {
      const { parameter } = readAddress(link);
      return {
        order: parameter('orderId'),
        parcel: parameter('consignmentCode') || parameter('fulfillmentId'),
      };
    })
    .filter((part) => codes.split(' ').includes(part.order) && (counts[keyOf(part)]?.count ?? 0) < MAX_COUNT);
  for (const { order, parcel } of parts) {
    const delivery = await loadDeliveryToRate(order, parcel);
    if (delivery) return delivery;
  }
  return undefined;
}

/** Opens a rating that a message asks for, once a visit and only for listed orders. */
export function useInboxRating(
  orders: readonly Order[],
  isOn: boolean,
  open: (part: DeliveryToRate) => void,
): void {
  const dispatch = useDispatch();
  const messages = useSelector(NotificationSelector.getNotificationsState);
  const hasPrompted = useRef(false);
  // The profile says whose messages to load.
  const isKnown = useSelector(UserSelector.getUserProfile) !== null;
  const isDue = isOn && isKnown && ConfigHelper.isShowInAppNotification();
  const codes = orders.map(({ code }) => code).join(' ');
  useEffect(() => {
    if (isDue) dispatch(NotificationsActions.getNotifications());
  }, [dispatch, isDue]);

  useEffect(() => {
    if (!isDue || !messages || codes === '') return;
    let isCurrent = true;
    async function promptForRating(): Promise<void> {
      const isCounted = ConfigHelper.isInAppPopupCount();
      const counts = (isCounted && (await LocalStorage.get<Counts>(LocalStorageKeys.INAPP_POPUP_DATA))) || {};
      const part = await findDeliveryInInbox(messages ?? [], codes, counts);
      if (!part || !isCurrent || hasPrompted.current) return;
      hasPrompted.current = true;
      open(part);
      const key = keyOf(part);
      if (!isCounted) return;
      const count = (counts[key]?.count ?? 0) + 1;
      await LocalStorage.set(LocalStorageKeys.INAPP_POPUP_DATA, { ...counts, [key]: { count } });
    }
    promptForRating().catch((error) => Logger.info('Asking for a rating failed', error));
    return () => {
      isCurrent = false;
    };
  }, [isDue, messages, codes, open]);
}
