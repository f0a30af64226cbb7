import type { findInStore as english } from '../en/findInStore';
import type { Translated } from '../TextKey';

export const findInStore: { [Name in keyof typeof english]: Translated<(typeof english)[Name]> } = {
  discovery: {
    selectCitySubTex: 'نعرض لك المتاجر التي يتوفر فيها المنتج هناك.',
    saearchByCity: 'ابحث عن مدينة',
    saearchByEmirate: 'ابحث عن إمارة',
    cityNotFound: 'لا توجد نتائج',
    citySearchError: 'لا يوجد مكان باسم «{{searchQuery}}».',
    storesInRegion: 'المتاجر في {{regionName}}',
    storeNearYou: 'المتاجر القريبة منك',
    itemNotAvailable: 'لا يوجد متجر هنا',
    itemNotAvailableInLocation: 'ليس لدينا متجر في {{regionName}} يبيع هذا المنتج. جرّب مكانًا آخر.',
    storesNotFound: 'لم نجد متاجر',
    UnableFindStores: 'تعذّر العثور على متجر لك الآن.',
    genericErrorMsgTitle: 'حدث خطأ ما',
    genericErrorMsgSubTitle: 'تعذّر تحميل قائمة الأماكن.',
    availability: 'التوفر',
    defaultAddress: 'العنوان الافتراضي',
    nearHome: 'قريب من المنزل',
    nearOffice: 'قريب من المكتب',
  },
  myAccount: { loadMore: 'عرض المزيد من المتاجر', selectEmirate: 'اختر الإمارة' },
  checkOut: {},
};
