import { cartList } from '../cart/list';
import { slotList } from '../delivery/list';
import { kitList } from '../kits/kitCalls';
import { memberList, merchantList, walletVoucherList } from '../loyalty/lists';
import { inAppList, inboxList, messageList, pushList } from '../messages/list';
import { parcelList, returnList } from '../orders/lists';
import { ratingList } from '../orders/rateDelivery';
import { cardList, giftCardList, paymentList } from '../payment/list';
import { chatList } from '../people/chats';
import { peopleList } from '../people/list';
import { ticketList } from '../people/tickets';
import { reviewList } from '../reviews/list';
import { stockList } from '../stock/list';
import { faultList } from './faults';
import type { List } from './List';
import { attributedList, linkList } from './links';
import { eventList, requestList } from './traffic';

/** Lists in the panel's order. */
export const lists: List[] = [
  faultList,
  linkList,
  attributedList,
  messageList,
  inboxList,
  pushList,
  inAppList,
  peopleList,
  memberList,
  walletVoucherList,
  merchantList,
  parcelList,
  ratingList,
  returnList,
  slotList,
  cartList,
  paymentList,
  cardList,
  giftCardList,
  stockList,
  reviewList,
  ticketList,
  chatList,
  kitList,
  eventList,
  requestList,
];
