import type { Text } from '../catalogue/types';
import type { ParcelStep } from './Order';

/** Names of a parcel's steps for shoppers. */
export const STEP_NAMES: Record<ParcelStep, Text> = {
  placed: { en: 'Placed', ar: 'تم الطلب' },
  packed: { en: 'In preparation', ar: 'قيد التجهيز' },
  shipped: { en: 'On its way', ar: 'في الطريق' },
  delivered: { en: 'Delivered', ar: 'تم التوصيل' },
  'ready to collect': { en: 'Ready to collect', ar: 'جاهز للاستلام' },
  collected: { en: 'Collected', ar: 'تم الاستلام' },
  cancelled: { en: 'Cancelled', ar: 'تم الإلغاء' },
  'not delivered': { en: 'Not delivered', ar: 'لم يتم التوصيل' },
  'not collected': { en: 'Not collected', ar: 'لم يتم الاستلام' },
};
