import type { checkOut as english } from '../en/checkOut';
import type { Translated } from '../TextKey';

export const checkOut: Translated<typeof english> = {
  addAllToBasket: 'أضف الكل إلى السلة',
  buyThemTogether: 'اشترِها معًا مقابل {{amount}}',
  cartModificationError: 'يمكنك شراء {{threshold}} من هذا المنتج كحد أقصى',
  cartRetailText: 'عادت إلى سلتك: {{products}}',
  cartThresholdMessage: 'سلتك ممتلئة. احذف منتجًا لإضافة منتج آخر.',
  claimPoints: 'تُضاف نقاط هذا الطلب إلى حسابك الجديد.',
  createQVD: 'انضم إلى مكافآت فارنيل',
  createQVDMsg: 'اجمع النقاط مع كل طلب وأنفقها كالنقد.',
  dependantCartError: 'لا يمكن شراء هذا المنتج إلا مع المنتج الرئيسي.',
  hereHow: 'إليك الطريقة:',
  ifYouOrderWithinHours: 'إذا طلبت خلال {{hours}} س',
  ifYouOrderWithinHoursAndMinutes: 'إذا طلبت خلال {{hours}} س و{{minutes}} د',
  ifYouOrderWithinMinutes: 'إذا طلبت خلال {{minutes}} د',
  letStarted: 'لنبدأ',
  oops: 'عذرًا! حدث خطأ ما.',
  ovantiAccountMsg: 'اجمع النقاط مع كل طلب وأنفقها كالنقد.',
  ovantis: 'نقطة أوفانتي',
  removedFromBasket: 'تم الحذف من سلتك.',
  undo: 'تراجع',
};
