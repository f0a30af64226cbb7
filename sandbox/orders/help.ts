import type { Language, Text } from '../catalogue/types';
import { worldState } from '../world';
import { arrivalOf } from './arrival';
import type { Order, Parcel } from './Order';

interface Question {
  id: string;
  /** Statuses of an article, in the shopper's English words. */
  statuses: readonly string[];
  question: Text;
  answer: (order: Order, parcel?: Parcel) => Text;
  action?: 'CANCEL' | 'ORDER' | 'CHAT';
}

const UNDER_WAY = ['Placed', 'Processing', 'Shipped', 'Ready for Collection'];
const THERE = ['Delivered', 'Collected'];
const ENDED = ['Cancelled', 'Returned', 'Return requested', 'NDR'];

const dayIn = (language: Language, day: string) =>
  new Date(day).toLocaleDateString(`${language}-u-nu-latn`, {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
  });

const always = (answer: Text) => () => answer;

const TOPICS: { id: string; name: Text; questions: Question[] }[] = [
  {
    id: 'delivery',
    name: { en: 'Delivery', ar: 'التوصيل' },
    questions: [
      {
        id: 'when',
        statuses: UNDER_WAY,
        question: { en: 'When does it come?', ar: 'متى يصل طلبي؟' },
        answer(order, parcel) {
          const due = parcel && arrivalOf(order, parcel).due;
          return due
            ? { en: `We expect it on ${dayIn('en', due)}.`, ar: `نتوقع وصوله يوم ${dayIn('ar', due)}.` }
            : { en: 'We tell you as soon as the day is known.', ar: 'سنخبرك فور تحديد اليوم.' };
        },
        action: 'ORDER',
      },
      {
        id: 'missing',
        statuses: THERE,
        question: { en: 'Something is missing or damaged', ar: 'هناك منتج ناقص أو تالف' },
        answer: always({
          en: 'We are sorry. Please tell us what is wrong, and we make up for it.',
          ar: 'نعتذر منك. أخبرنا بالمشكلة وسنعوّضك عنها.',
        }),
        action: 'CHAT',
      },
    ],
  },
  {
    id: 'changes',
    name: { en: 'Changes and returns', ar: 'التغيير والإرجاع' },
    questions: [
      {
        id: 'cancel',
        statuses: ['Placed', 'Processing'],
        question: { en: 'Can I cancel something?', ar: 'هل يمكنني إلغاء منتج؟' },
        answer: always({
          en: 'Yes, until it has left our warehouse. You get back what you have paid for it.',
          ar: 'نعم، ما دام لم يغادر مستودعنا. وتسترد ما دفعته مقابله.',
        }),
        action: 'CANCEL',
      },
      {
        id: 'return',
        statuses: THERE,
        question: { en: 'How do I return something?', ar: 'كيف أرجع منتجًا؟' },
        answer: always({
          en: 'Open your order and choose what goes back. We collect it within 14 days of its delivery.',
          ar: 'افتح طلبك واختر ما تريد إرجاعه. نستلمه منك خلال 14 يومًا من التوصيل.',
        }),
        action: 'ORDER',
      },
      {
        id: 'money',
        statuses: ENDED,
        question: { en: 'When do I get my money back?', ar: 'متى أسترد نقودي؟' },
        answer: always({
          en: 'Your wallet has it at once. A bank needs up to 14 days.',
          ar: 'يصل إلى محفظتك فورًا، وقد يحتاج البنك إلى 14 يومًا.',
        }),
        action: 'ORDER',
      },
    ],
  },
];

/** Help topics for a state. */
export const helpTopics = (status: string, language: Language) =>
  TOPICS.map(({ id, name, questions }) => ({
    id,
    name: name[language],
    questions: questions
      .filter(({ statuses }) => statuses.includes(status))
      .map((one) => ({ id: one.id, question: one.question[language] })),
  })).filter(({ questions }) => questions.length > 0);

export function helpAnswer(order: Order, parcelId: string, questionId: string, language: Language) {
  const question = TOPICS.flatMap(({ questions }) => questions).find(({ id }) => id === questionId);
  const parcel = order.parcels.find(({ id }) => id === parcelId);
  if (!question || (parcelId && !parcel)) return undefined;
  return { answer: question.answer(order, parcel)[language], action: question.action ?? '' };
}

export interface HelpFeedback {
  orderId: string;
  questionId: string;
  isHelpful: boolean;
  reason?: string;
}

/** Votes on the help topics. */
export const helpFeedback = worldState('helpFeedback', (): HelpFeedback[] => []);
