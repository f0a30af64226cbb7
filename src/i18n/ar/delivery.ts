/** What is said where an order's delivery is chosen. */
export const delivery = {
  checkOut: {
    preOrderDeliveryMsg: 'تصلك منتجات الطلب المسبق فور إصدارها.',
    addressChangeMsg: 'التوصيل إلى منطقة أخرى؟',
    continueWith: 'التوصيل إلى',
    DontChangeAddress: 'الإبقاء على العنوان الحالي',
    ffsProductsNotAvailableMsg:
      'يرسل متجر قريب من العنوان الحالي هذه المنتجات خلال ساعات. قد يستغرق توصيلها إلى العنوان الجديد وقتًا أطول أو لا يتوفر.',
    multileDeliveryForGDMS: 'يُرجى التواجد في المنزل في هذا اليوم. قد تُحتسب رسوم على محاولة توصيل إضافية.',
    nationalAddressMissing: 'عنوانك غير مكتمل',
    nationalAddressMissingMessage:
      'يحتاج المندوب إلى العنوان الوطني المختصر والرمز البريدي. يُرجى إضافتهما قبل الدفع.',
    notReturnable: 'غير قابل للإرجاع',
    updateAddress: 'إكمال العنوان',
  },
  common: {
    areaNudge: 'يمكنك اختيار منطقتك في أي وقت بالضغط على «التوصيل إلى».',
    cncGenericMsg: 'استلم طلبك من المتجر واحصل على',
    cncGenericSubText: 'خصم {{discount}}% على طلبك القادم',
  },
  fodel: {
    cashOnDeliveryAvailableNow: 'يمكنك الدفع نقدًا هناك',
    convenientPickUpPoints: 'عدد نقاط الاستلام: 400',
  },
};
