import type { scanner as english } from '../en/scanner';
import type { Translated } from '../TextKey';

export const scanner: { [Name in keyof typeof english]: Translated<(typeof english)[Name]> } = {
  common: {
    barCodeNumber: 'رقم الباركود',
    barcodeText: 'تجد الرقم أسفل الخطوط على الملصق.',
    cameraAccess: 'هل تسمح لنا باستخدام الكاميرا؟',
    cameraAccessText: 'يمكنك عندها مسح الباركود في المتجر ومعرفة المقاسات والألوان والتقييمات.',
    cameraPicture: 'ما تراه الكاميرا',
    cameraSuggestion: 'ضع الباركود داخل الإطار',
    enterBarCode: 'أدخل الرقم',
    findProduct: 'ابحث عن المنتج',
    helpDetails: 'هل تحتاج إلى مساعدة؟',
    howToFindProduct: 'كيف تجد المنتج',
    manualEnterBarCode: 'أدخل الرقم أسفل الخطوط إذا كانت قراءة الملصق صعبة.',
    needHelpDetails: 'لست متأكدًا من الطريقة؟',
    orEnterBarcode: 'أو أدخل الرقم',
    pointCamera: 'وجّه الكاميرا إلى الخطوط على الملصق حتى يظهر المنتج.',
    productNotFound: 'لم نجد المنتج',
    productNotFoundSubtext: 'لم نجد منتجًا بهذا الباركود.',
    torch: 'الإضاءة',
    unableToFindProduct: 'يُرجى المحاولة مرة أخرى، أو تصفّح هنا:',
    unabletoAccessCamera: 'لا يمكننا استخدام الكاميرا. يُرجى السماح بذلك في الإعدادات.',
  },
};
