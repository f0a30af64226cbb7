import type { onBoarding as english } from '../en/onBoarding';
import type { Translated } from '../TextKey';

export const onBoarding: Translated<typeof english> = {
  locationTitle: 'اعرف ما يصلك ومتى يصلك',
  locationText: 'شاركنا موقعك لنعرض لك ما يخص منطقتك.',
  locationDelivery: 'مواعيد التوصيل إلى باب بيتك',
  locationStores: 'أقرب المتاجر إليك وما يتوفر فيها',
  locationOffers: 'عروض خاصة بمدينتك',
  locationNote: 'يمكنك اختيار منطقة أخرى في أي وقت.',
  shareLocation: 'استخدام موقعي',
  notNow: 'ليس الآن',

  notifyTitle: 'كن أول من يعلم',
  notifyText: 'تابع طلباتك خطوة بخطوة واطّلع على العروض قبل غيرك.',
  notifyConfirmed: 'تم تأكيد طلبك، شكرًا لك!',
  notifyOnItsWay: 'طلبك في الطريق إليك',
  notifyDelivered: 'وصل طلبك، نتمنى أن ينال إعجابك!',
  notifyMe: 'تفعيل الإشعارات',

  uspTitle: 'تسوّق بكل سهولة',
  uspDelivery: '<b>توصيل إلى باب بيتك</b> - أو استلام من أقرب متجر إليك',
  uspReturns: '<b>إرجاع بلا عناء</b> - في أحد متاجرنا أو من باب بيتك',
  uspPayment: '<b>ادفع كما تحب</b> - بالبطاقة أو على أقساط أو نقدًا عند الاستلام',
  uspHelp: '<b>دائمًا في خدمتك</b> - فريقنا يجيبك بالعربية والإنجليزية',

  featureScanTitle: 'امسح الرمز واكتشف المنتج',
  featureScanText: 'وجّه الكاميرا إلى الباركود لترى المقاسات والألوان والتقييمات.',
  featureDeliveryTitle: 'اعرف موعد وصوله',
  featureDeliveryText: 'يعرض كل منتج الآن يوم توصيله إلى منطقتك.',
  featureOrdersTitle: 'إشعارات تهمّك',
  featureOrdersText: 'اختر ما نخبرك به، من العروض إلى طلباتك.',
  next: 'التالي',
  startShopping: 'ابدأ التسوق',

  storeStockTitle: 'هل يتوفر في المتجر؟',
  storeStockText: 'تأكد قبل أن تخرج: يعرض كل منتج المتاجر التي يتوفر فيها مقاسك.',
  storeStockNear: 'اعثر على أقرب متجر يتوفر فيه',
  storeStockCollect: 'اطلبه الآن واستلمه من المتجر',
  storeStockScan: 'امسح البطاقة في المتجر لتعرف المزيد',
  gotIt: 'فهمت',

  departmentTitle: 'عمّ تبحث اليوم؟',
  departmentText: 'سيفتح التطبيق هنا في المرة القادمة أيضًا.',
  shopAll: 'تسوّق كل الأقسام',

  closedText: 'لم تعد {{concept}} تبيع عبر هذا التطبيق. شكرًا لتسوقك معنا!',
};
