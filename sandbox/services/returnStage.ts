import type { Text } from '../catalogue/types';
import type { Return, ReturnStep } from '../orders/Order';

interface Stage {
  /** Step 1 to 4; 5 for a stopped return, 6 for a parcel that could not be fetched. */
  number: number;
  status: Text;
  promise: Text;
  note: Text;
}

const NOTHING: Text = { en: '', ar: '' };

const STAGES: Record<ReturnStep, Stage> = {
  'return asked': {
    number: 1,
    status: { en: 'Return requested', ar: 'تم طلب الإرجاع' },
    promise: { en: 'We collect it <b>within 3 days</b>', ar: 'سنستلمه منك <b>خلال 3 أيام</b>' },
    note: {
      en: 'Please keep it ready<br>Pack it with all its parts and tags.',
      ar: 'يرجى تجهيزه<br>ضعه في عبوته مع كل أجزائه وبطاقاته.',
    },
  },
  'return collected': {
    number: 3,
    status: { en: 'Collected', ar: 'تم الاستلام منك' },
    promise: { en: 'Your money is back <b>within 5 days</b>', ar: 'يعود المبلغ إليك <b>خلال 5 أيام</b>' },
    note: { en: 'We are checking it<br>The refund follows.', ar: 'نقوم بفحصه الآن<br>ثم نعيد إليك المبلغ.' },
  },
  refunded: {
    number: 4,
    status: { en: 'Refunded', ar: 'تم رد المبلغ' },
    promise: NOTHING,
    note: NOTHING,
  },
  'return stopped': {
    number: 5,
    status: { en: 'Return cancelled', ar: 'تم إلغاء الإرجاع' },
    promise: NOTHING,
    note: { en: 'You keep these items.', ar: 'ستحتفظ بهذه المنتجات.' },
  },
  'return not fetched': {
    number: 6,
    status: { en: 'Pick-up failed', ar: 'تعذّر الاستلام' },
    promise: NOTHING,
    note: {
      en: 'Nobody was there when we came. You can ask for this return again.',
      ar: 'لم نجد أحدًا عند وصولنا. يمكنك طلب الإرجاع مرة أخرى.',
    },
  },
};

export const stageOf = ({ steps }: Return): Stage => STAGES[steps[steps.length - 1].name];
