import type { fodel as english } from '../en/fodel';
import type { Translated } from '../TextKey';

export const fodel: Translated<typeof english> = {
  allowLocationAccess: 'السماح بالموقع',
  allowLocationPhone: 'اسمح للتطبيق باستخدام موقعك لنعرض لك أقربها إليك.',
  back: 'رجوع',
  cashAccepted: 'الدفع عند الاستلام متاح',
  cashOnDelivery: 'الدفع عند الاستلام',
  cashOnDeliveryAvailableNow: 'يمكنك الدفع نقدًا في بعضها',
  collectHere: 'الاستلام من هنا',
  convenientPickUpPoints: 'عدد نقاط الاستلام: 400',
  findPickupPoint: 'ابحث عن نقطة استلام',
  findPickupPointsNearYou: 'اعثر على نقاط الاستلام القريبة منك',
  freeFrom: 'مجانًا للطلبات ابتداءً من {{amount}}',
  freeText: 'مجانًا',
  freeTextIn: 'مجاني من {{amount}}',
  noPlaces: 'لا يوجد مكان بهذا الاسم',
  noPointsHere: 'لا توجد نقاط استلام قريبة',
  noPointsHint: 'حرّك الخريطة أو ابحث عن مكان آخر.',
  pickUpPoints: 'نقاط الاستلام',
  placesFailed: 'البحث لا يستجيب حاليًا.',
  searchDeliveryLocation: 'ابحث عن موقعك',
  searchFailed: 'تعذّر تحميل نقاط الاستلام.',
  searchStorePlaceHolderDefault: 'ابحث عن منطقة أو شارع أو مبنى',
  searchThisArea: 'ابحث في هذه المنطقة',
  stores: 'المتاجر',
  typeMore: 'اكتب ثلاثة أحرف على الأقل',
};
