import type { Text } from '../catalogue/types';
import { cashCodeOf } from '../orders/cashCode';
import type { Follower } from '../orders/Follower';
import type { Order, Parcel, ParcelStep, ReturnStep } from '../orders/Order';
import { findAccount } from '../people/accounts';
import type { World } from '../world';
import { devicesOf } from './devices';
import { sendToInbox } from './inbox';
import { sendMessage } from './messages';

type Words = (number: string) => Text;

const orderMessage: Words = (number) => ({
  en: `Thank you! We have your order ${number}.`,
  ar: `شكرًا لك! استلمنا طلبك ${number}.`,
});

/** Messages about a parcel's steps. Those inside the warehouse have none. */
const parcelMessages: Partial<Record<ParcelStep, Words>> = {
  shipped: (id) => ({ en: `Your parcel ${id} is on its way.`, ar: `شحنتك ${id} في الطريق إليك.` }),
  'ready to collect': (id) => ({
    en: `Your parcel ${id} is ready. Please bring this message to the store.`,
    ar: `شحنتك ${id} جاهزة. يرجى إبراز هذه الرسالة في المتجر.`,
  }),
  delivered: (id) => ({
    en: `Your parcel ${id} has been delivered. How did we do? You can return it within 14 days.`,
    ar: `تم توصيل شحنتك ${id}. ما رأيك في خدمتنا؟ يمكنك الإرجاع خلال 14 يومًا.`,
  }),
  collected: (id) => ({
    en: `Thank you for collecting ${id}. How did we do? You can return it within 14 days.`,
    ar: `شكرًا لاستلامك ${id}. ما رأيك في خدمتنا؟ يمكنك الإرجاع خلال 14 يومًا.`,
  }),
  cancelled: (id) => ({ en: `We have cancelled ${id}.`, ar: `تم إلغاء ${id}.` }),
  'not delivered': (id) => ({
    en: `We could not deliver ${id}. You get your money back.`,
    ar: `تعذّر توصيل ${id}، وسنعيد إليك المبلغ.`,
  }),
  'not collected': (id) => ({
    en: `Nobody has collected ${id}. You get your money back.`,
    ar: `لم يستلم أحد ${id}، وسنعيد إليك المبلغ.`,
  }),
};

const returnMessages: Record<ReturnStep, Words> = {
  'return asked': (rma) => ({ en: `We will collect your return ${rma}.`, ar: `سنستلم مرتجعك ${rma}.` }),
  'return collected': (rma) => ({ en: `We have your return ${rma}.`, ar: `استلمنا مرتجعك ${rma}.` }),
  refunded: (rma) => ({
    en: `We have refunded your return ${rma}.`,
    ar: `أعدنا إليك مبلغ المرتجع ${rma}.`,
  }),
  'return not fetched': (rma) => ({
    en: `We could not collect your return ${rma}. Please ask for it again.`,
    ar: `تعذّر علينا استلام مرتجعك ${rma}. يرجى طلب الإرجاع مرة أخرى.`,
  }),
  'return stopped': (rma) => ({ en: `Your return ${rma} is cancelled.`, ar: `تم إلغاء المرتجع ${rma}.` }),
};

function tell(world: World, { number, owner, mobile, email }: Order, words: Text): void {
  const account = findAccount(world, owner);
  const text = words[account?.language ?? 'en'];
  sendMessage(world, mobile ? `+${mobile}` : email, text);
  if (account && devicesOf(world, account.id).size > 0) {
    world.bring({ kind: 'push', title: number, text, url: '/orders/online', campaign: '' });
  }
}

const question: Text & { title: Text } = {
  title: { en: 'How was your delivery?', ar: 'كيف كان التوصيل؟' },
  en: 'Tell us with one press.',
  ar: 'أخبرنا بضغطة واحدة.',
};

/** Sends a message that asks for a rating. The app also asks without it. */
function askForRating(world: World, { number, owner }: Order, { id }: Parcel): void {
  const account = findAccount(world, owner);
  if (!account) return;
  const { country, language } = account;
  sendToInbox(world, account.email, {
    kit: 'MoEngage',
    title: question.title[language],
    text: question[language],
    link: `/${country}/${language}/orders/online?orderId=${number}&consignmentCode=${id}`,
  });
}

/** Messages to the shopper about an order. */
export const messageFollower: Follower = {
  placed(world, order) {
    tell(world, order, orderMessage(order.number));
    cashCodeOf(world, order)?.send();
  },
  moved(world, order, parcel, name) {
    const words = parcelMessages[name]?.(parcel.id);
    if (words) tell(world, order, words);
    if (name === 'delivered' && parcel.by !== 'virtual') askForRating(world, order, parcel);
  },
  returned: (world, order, { rma }, name) => tell(world, order, returnMessages[name](rma)),
};
