import { en } from './en';

const cannotPlaceOrder = 'عذرًا، لا يمكننا إتمام هذا الطلب الآن. يُرجى المحاولة مرة أخرى.';
const soldOut = 'نفدت بعض منتجاتك من المخزون. يُرجى حذفها من سلتك الآن للمتابعة.';

const notNow = (brand: string) =>
  `عذرًا، لا يمكننا توصيل منتجات ${brand} في الوقت الحالي. عُد لاحقًا أو تابع التسوق من علاماتنا الأخرى.`;
const notToAddress = (brands: string) =>
  `عذرًا، لا يمكننا توصيل منتجات ${brands} إلى هذا العنوان. يُرجى اختيار عنوان توصيل آخر أو متابعة التسوق من علاماتنا الأخرى.`;
const notTheseToAddress = (brands: string) =>
  `عذرًا، لا يمكننا توصيل منتجات ${brands} أدناه. يُرجى حذفها أو اختيار عنوان توصيل آخر للمتابعة.`;
const removeThem = (brands: string) =>
  `عذرًا، لا يمكننا توصيل منتجات ${brands} في الوقت الحالي. يُرجى حذفها من سلتك وإتمام الشراء.`;

const invalidPromoCode = 'عذرًا، الرمز الترويجي غير صالح. يُرجى المحاولة مرة أخرى.';
const numberInUse = 'هذا الرقم مستخدم بالفعل. يُرجى تجربة رقم آخر.';
const paymentFailed = 'عذرًا، لم تنجح عملية الدفع. يُرجى تجربة بطاقة أو طريقة دفع أخرى.';

const giftCardExpired = 'انتهت صلاحية بطاقة الهدية هذه. يُرجى تجربة بطاقة أخرى.';
const giftCardOff = 'لم تعد بطاقة الهدية هذه فعّالة. يُرجى تجربة بطاقة أخرى.';
const giftCardNotActivated = 'لم يتم تفعيل بطاقة الهدية هذه بعد. يُرجى تجربة بطاقة أخرى.';
const giftCardNotFound = 'لم نجد بطاقة الهدية هذه. يُرجى التأكد من الرقم والمحاولة مرة أخرى.';
const giftCardNotAccepted = 'لا يمكن استخدام بطاقة الهدية هذه هنا. يُرجى تجربة بطاقة أخرى.';
const giftCardNotRedeemed = 'تعذّر علينا استخدام رصيد بطاقة الهدية.';
const giftCardInvalid = 'رقم بطاقة الهدية أو رقمها السري غير صحيح. يُرجى التأكد والمحاولة مرة أخرى.';
const giftCardOnce = 'يمكن استخدام بطاقة الهدية هذه مرة واحدة فقط.';
const giftCardBlocked = 'بطاقة الهدية هذه موقوفة مؤقتًا. يُرجى المحاولة لاحقًا.';
const giftCardApplied = 'بطاقة الهدية هذه مضافة إلى سلتك بالفعل.';
const giftCardAmount = 'يُرجى إدخال مبلغ صحيح لبطاقة الهدية.';
const giftCardLimit = 'لا يمكنك استخدام المزيد من بطاقات الهدايا لهذا الطلب.';

export const ar: Record<keyof typeof en, string> = {
  InternalServerError: 'عذرًا، حدث خطأ ما. يُرجى المحاولة لاحقًا.',
  'cart.entries.missing': 'سلتك فارغة. يُرجى إضافة منتج للمتابعة.',
  'cart.calculation.error': 'عذرًا، تعذّر علينا حساب المجموع. يُرجى المحاولة مرة أخرى.',
  'cart.generic.global.error': cannotPlaceOrder,
  'cart.generic.checkout.global.error': soldOut,
  'reservation.failure.code': soldOut,
  'cart.validation.failed': '',
  'checkout.placeOrder.failed': cannotPlaceOrder,
  'place.order.error.msg.generic': cannotPlaceOrder,

  'cart.delivery.address.missing': 'يُرجى اختيار عنوان التوصيل للمتابعة.',
  'cart.delivery.mode.missing': 'يُرجى اختيار طريقة التوصيل للمتابعة.',
  'No slot is available': notNow('دوفرين'),
  'varnel.dovrin.delivery.error.message': 'التوصيل غير متوفر في المنطقة المختارة.',
  'varnel.tillo.delivery.error.message': notNow('تيلو'),
  'varnel.tillo.delivery.items.remove.error.message': removeThem('تيلو'),
  'varnel.tillo.delivery.restricted.slot.error.message': notNow('تيلو'),
  'varnel.common.delivery.error.message': removeThem('دوفرين وتيلو'),
  'varnel.korvi.delivery.error.message': notNow('كورفي'),
  'varnel.korvi.dovrin.nonGdms.delivery.error.message': notTheseToAddress('كورفي ودوفرين'),
  'varnel.tillo.korvi.dovrin.nonGdms.delivery.error.message': notTheseToAddress('تيلو وكورفي ودوفرين'),
  'varnel.tillo.korvi.nonGdms.delivery.error.message': notTheseToAddress('تيلو وكورفي'),
  'varnel.tillo.dovrin.nonGdms.delivery.error.message': notTheseToAddress('تيلو ودوفرين'),
  'varnel.korvi.dovrin.delivery.error.message': notToAddress('كورفي ودوفرين'),
  'varnel.tillo.korvi.dovrin.delivery.error.message': notToAddress('تيلو وكورفي ودوفرين'),
  'varnel.tillo.korvi.delivery.error.message': notToAddress('تيلو وكورفي'),
  'varnel.tillo.dovrin.delivery.error.message': notToAddress('تيلو ودوفرين'),
  'varnel.dovrin.delivery.items.remove.error.message': removeThem('دوفرين'),
  'varnel.dovrin.delivery.restricted.slot.error.message':
    en['varnel.dovrin.delivery.restricted.slot.error.message'],
  'varnel.korvi.delivery.restricted.slot.error.message':
    en['varnel.korvi.delivery.restricted.slot.error.message'],
  'gdms.slot.notavailable.error.message':
    'لم يعد موعد التوصيل الذي اخترته متاحًا. يُرجى اختيار تاريخ ووقت جديدين.',
  'varnel.korvi.delivery.items.remove.error.message': removeThem('كورفي'),
  'varnelshops.delivery.not.available': 'عذرًا، بعض المنتجات غير متوفرة في منطقتك. يُرجى تجربة منطقة أخرى.',

  'clickcollect.cart.ineligible': 'عذرًا، خدمة «الاستلام من المتجر» غير متوفرة للمنتجات الموجودة في سلتك.',
  'clickcollect.pos.invalid.ineligible': 'عذرًا، لا يمكن لهذا المتجر استقبال طلبك. يُرجى اختيار متجر آخر.',
  'clickcollect.pos.invalid': 'يُرجى اختيار متجر لخدمة «الاستلام من المتجر».',
  'clickcollect.invalid.input': 'يُرجى التأكد من بيانات «الاستلام من المتجر» والمحاولة مرة أخرى.',
  'clickcollect.invalid.payment.mode':
    'عذرًا، الدفع عند الاستلام غير متوفر مع خدمة «الاستلام من المتجر». يُرجى الدفع ببطاقة الائتمان أو الخصم المباشر.',

  'qrt.voucher.limit.exceeded': 'لقد بلغت الحد الأقصى لاستخدام القسائم.',
  'duplicate.voucher.code': 'عذرًا، لقد استخدمت قسيمة بالفعل.',
  'varnel.basket.validation.cart.voucher.expired': 'عذرًا، هذه القسيمة غير صالحة. يُرجى حذفها للمتابعة.',
  NO_OFFERS_MATCH: invalidPromoCode,
  NO_OFFER_CODES_MATCH: invalidPromoCode,
  QRTCreditAccountNotFoundException: 'رمز القسيمة غير صالح',
  'cart.addCode.noAdjustmentsApplied': 'القسيمة غير صالحة لمنتجات سلتك.',
  APPLY_ON_PAYMENT_PAGE: 'يعفيك هذا الرمز من رسوم التوصيل. يُرجى إدخاله عند الدفع.',
  FREESHIPPING_THRESHOLD_MET: 'التوصيل مجاني لهذا الطلب بالفعل. احتفظ بالرمز لطلب آخر.',
  INVALID_ITEMS: 'لا يشمل هذا الرمز توصيل هذه المنتجات.',
  'cart.voucher.expired': 'انتهت صلاحية القسيمة المستخدمة. يُرجى حذفها للمتابعة.',
  'voucher.not.found': invalidPromoCode,
  'voucher.apply.limit.exceeded': 'لقد بلغت الحد الأقصى لعدد القسائم في الطلب الواحد.',
  'voucher.cannot.be.redeemed': 'لا يمكن استخدام هذه القسيمة.',
  VoucherOperationError: invalidPromoCode,
  QRTPlatformException: 'عذرًا، الرمز الترويجي / القسيمة غير صالحة لمنصة ',

  NO_STORE_CREDIT_ACCOUNT_MATCH: 'لم نجد حساب الرصيد.',
  NO_STORE_CREDIT_ACCOUNT_FOR_VIRTUAL_CART: 'لا ينطبق على هذا الطلب.',
  'text.payment.error.cod.optiob.exceed.threshold':
    'يتجاوز مجموع طلبك الحد المسموح للدفع عند الاستلام. يُرجى اختيار طريقة دفع أخرى.',
  'fastpay.codExceededThresholdPrice':
    'عذرًا، الدفع السريع غير ممكن لأنك تجاوزت حد الدفع عند الاستلام وهو 250 درهمًا. لإتمام طلبك، أضف المنتج إلى السلة ثم تابع الدفع. يمكنك أيضًا تغيير طريقة الدفع السريع إلى بطاقة الائتمان أو الخصم المباشر.',
  'payment.mode.not.supported':
    'عذرًا! يُرجى اختيار طريقة دفع أخرى، فالطريقة الحالية غير متوفرة لرمزك البريدي.',
  'fastpay.cvv.notfound': 'يُرجى إدخال رمز الأمان (CVV) لبطاقتك لإتمام الدفع السريع.',
  'fastpay.fastpay_ineligible': 'الدفع السريع غير متوفر لهذا المنتج. يُرجى إضافته إلى السلة لشرائه.',
  'fastpay.freebundle.promotion.error':
    'الدفع السريع غير متوفر للمنتجات التي تأتي مع هدية مجانية. يُرجى إضافة المنتج إلى السلة لشرائه.',
  'pdp.fastpay.order.error.general': 'عذرًا، لم يكتمل طلب الدفع السريع. يُرجى المحاولة مرة أخرى.',
  'billingAddress.not.found': 'يُرجى إدخال عنوان الفاتورة للمتابعة.',
  'billingAddress.region.not.found': 'يُرجى اختيار المدينة في عنوان الفاتورة.',
  'billingAddress.country.not.found': 'يُرجى اختيار الدولة في عنوان الفاتورة.',
  'payment.availability.missing': 'لا تتوفر طريقة دفع لهذا الطلب في الوقت الحالي.',
  'cart.paymentinfo.missing': 'يُرجى إدخال بيانات الدفع للمتابعة.',
  'cart.paymentmode.missing': 'يُرجى اختيار طريقة الدفع للمتابعة.',
  'checkout.error.authorization.failed': paymentFailed,
  'fastpay.system.error': 'الدفع السريع غير متوفر الآن. يُرجى المحاولة لاحقًا.',
  'get.billing.details.error': 'عذرًا، تعذّر علينا تحميل بيانات الدفع. يُرجى المحاولة مرة أخرى.',
  QRTNoBalanceException: 'الرصيد غير كافٍ',
  'checkout.error.invalid.sadadolp': 'حساب سداد غير صحيح. يُرجى التأكد منه والمحاولة مرة أخرى.',
  'checkout.error.invalid.sadad.otp': 'رمز سداد غير صحيح. يُرجى المحاولة مرة أخرى.',
  'checkout.error.sadad.insufficient.funds': 'الرصيد في حساب سداد غير كافٍ. يُرجى اختيار طريقة دفع أخرى.',
  'checkout.error.purchase.failed': 'عذرًا، لم تكتمل عملية الدفع. يُرجى المحاولة مرة أخرى.',

  'loyalty.global.error': 'حدث خطأ أثناء إنشاء حساب أوفانتي',
  'loyalty.partner.unreachable': 'عذرًا، تعذّر علينا الاتصال بأوفانتي. يُرجى المحاولة بعد بضع دقائق.',
  'loyalty.not.enough.points': '',
  'loyalty.redeem.failed': '',
  'loyalty.card.is.not.ok.to.redeem': 'لا يمكن استبدال النقاط بهذه البطاقة.',
  'loyalty.minimum.points.to.redeem': '',
  'loyalty.verification.otp.invalid': 'الرمز غير صحيح. يُرجى المحاولة مرة أخرى.',
  'loyalty.server.shutdown.orderplace': en['loyalty.server.shutdown.orderplace'],

  'qrt.giftcard.redeem.failed': giftCardNotRedeemed,
  'qrt.giftcard.card.expired': giftCardExpired,
  'qrt.giftcard.card.state.deactivate': giftCardOff,
  'qrt.giftcard.card.not.activated': giftCardNotActivated,
  'qrt.giftcard.card.not.found': giftCardNotFound,
  'qrt.giftcard.card.program.group.not.exists': giftCardNotAccepted,
  'qrt.giftcard.amount.less.min.load.amount': 'هذا المبلغ أقل من الحد الأدنى لرصيد بطاقة الهدية.',
  'qrt.giftcard.amount.more.max.load.amount': 'هذا المبلغ أعلى من الحد الأقصى لرصيد بطاقة الهدية.',
  'qrt.giftcard.invalid.amount.format': giftCardAmount,
  'qrt.giftcard.card.already.active': 'بطاقة الهدية هذه فعّالة بالفعل.',
  'qrt.giftcard.invalid.claim.code': 'رمز المطالبة غير صالح. يُرجى التأكد منه والمحاولة مرة أخرى.',
  'qrt.giftcard.redeem.amount.more.bill.amount': 'مبلغ بطاقة الهدية أعلى من مجموع فاتورتك.',
  'qrt.giftcard.incorrect.bill.amount': 'تغيّر مجموع فاتورتك. يُرجى إضافة بطاقة الهدية مرة أخرى.',
  'qrt.giftcard.amount.less.min.redeem.amount':
    'قيمة بطاقة الهدية أقل من مجموع فاتورتك. يمكنك دفع المبلغ المتبقي بأي طريقة دفع أخرى.',
  'qrt.giftcard.amount.more.max.redeem.amount':
    'هذا المبلغ أعلى مما يمكن استخدامه من بطاقة الهدية في المرة الواحدة.',
  'qrt.giftcard.insufficient.balance': 'رصيد بطاقة الهدية غير كافٍ.',
  'invalid.giftcard.amount': giftCardAmount,
  'qrt.giftcard.amount.cancel.more.original.transaction.amount':
    'المبلغ المطلوب إلغاؤه أعلى مما دُفع ببطاقة الهدية هذه.',
  'qrt.giftcard.cancel.all.transactions.before.issue.transaction':
    'استُخدمت بطاقة الهدية هذه من قبل. يجب إلغاء مدفوعاتها أولًا.',
  'qrt.giftcard.card.already.deactivated': 'تم إيقاف بطاقة الهدية هذه من قبل.',
  'qrt.giftcard.success': 'تمت إضافة بطاقة الهدية.',
  'qrt.giftcard.unsuccessful': 'عذرًا! حدث خطأ ما! يُرجى المحاولة لاحقًا.',
  'qrt.giftcard.client.server.error': 'بطاقات الهدايا غير متوفرة الآن. يُرجى المحاولة لاحقًا.',
  'qrt.giftcard.invalid.input': giftCardInvalid,
  'invalid.giftcard.details': giftCardInvalid,
  'qrt.giftcard.exceed.attempts': 'محاولات كثيرة. يُرجى المحاولة لاحقًا.',
  'qrt.giftcard.cannot.cancel.input.mismatch': 'هذه البيانات لا تطابق عملية الدفع ببطاقة الهدية.',
  'qrt.giftcard.cancel.amount.incorrect': 'المبلغ المطلوب إلغاؤه غير صحيح.',
  'qrt.giftcard.apply.limit.exceed': giftCardLimit,
  'giftcard.usage.limit.exceeded': giftCardLimit,
  'qrt.giftcard.card.deactivated': giftCardOff,
  'qrt.giftcard.already.applied': giftCardApplied,
  'giftcard.already.applied': giftCardApplied,
  'qrt.giftcard.card.program.group.not.supported': giftCardNotAccepted,
  'qrt.giftcard.one.time.redemption': giftCardOnce,
  'qrt.giftcard.merchant.not.authorized': giftCardNotAccepted,
  'qrt.giftcard.client.handshake.field.empty':
    'تعذّر علينا الوصول إلى مزوّد بطاقات الهدايا. يُرجى المحاولة لاحقًا.',
  'qrt.giftcard.card.temporary.blocked': giftCardBlocked,
  'varnel.basket.validation.qrt.giftcard.redeem.failed': giftCardNotRedeemed,
  'varnel.basket.validation.qrt.giftcard.card.expired': giftCardExpired,
  'varnel.basket.validation.qrt.giftcard.card.state.deactivate': giftCardOff,
  'varnel.basket.validation.qrt.giftcard.card.not.activated': giftCardNotActivated,
  'varnel.basket.validation.qrt.giftcard.card.program.group.not.exists': giftCardNotAccepted,
  'varnel.basket.validation.qrt.giftcard.card.not.found': giftCardNotFound,
  'varnel.basket.validation.qrt.giftcard.invalid.input': giftCardInvalid,
  'varnel.basket.validation.qrt.giftcard.card.temporary.blocked': giftCardBlocked,
  'varnel.basket.validation.qrt.giftcard.client.handshake.field.empty':
    'تعذّر علينا الوصول إلى مزوّد بطاقات الهدايا. يُرجى المحاولة لاحقًا.',
  'varnel.basket.validation.qrt.giftcard.unsuccessful': giftCardNotRedeemed,
  'varnel.basket.validation.qrt.giftcard.card.deactivated': giftCardOff,
  'varnel.basket.validation.qrt.giftcard.card.program.group.not.supported': giftCardNotAccepted,
  'varnel.basket.validation.qrt.giftcard.one.time.redemption': giftCardOnce,
  'varnel.basket.validation.qrt.giftcard.merchant.not.authorized': giftCardNotAccepted,
  'qrt.giftcard.cannot.apply': 'لا يمكن استخدام بطاقات الهدايا للمنتجات الموجودة في سلتك.',
  'qrt.giftcard.currency.not.supported': 'صدرت بطاقة الهدية هذه بعملة أخرى.',

  DuplicateUidError: 'يوجد حساب بهذا البريد الإلكتروني بالفعل.',
  'mobile.number.already.used.message': numberInUse,
  ValidationError: numberInUse,

  'product.threshold.error.msg': 'وصلت إلى الحد الأقصى لأحد المنتجات في سلتك.',
  'product.outofstock.error.msg': 'نفدت بعض المنتجات الموجودة في سلتك. يُرجى حذفها لإتمام الشراء',
  'product.lowstock.error.msg': 'الكمية المتوفرة من بعض المنتجات أقل مما طلبت. يُرجى تعديل الكمية للمتابعة.',
  'product.discontinued.error.msg': 'لم تعد بعض المنتجات الموجودة في سلتك متاحة للبيع. يُرجى حذفها للمتابعة.',
  'pdp.product.notfound': 'عذرًا، لم يعد هذا المنتج متوفرًا.',
  InsufficientStockError: 'الكمية غير متوفرة. يُرجى المحاولة لاحقًا.',
  'product.minimum.price.display': 'مجموع سلتك أقل من الحد الأدنى للطلب.',
  'sku.limit.exceeded': '',
  'addon.limit.exceeded': 'لا يمكنك إضافة المزيد من هذه الخدمة.',
  'different.addon.not.allowed': 'يمكن إضافة نوع واحد فقط من هذه الخدمة إلى المنتج.',
  'cartItem.configError.noVariantFound': en['cartItem.configError.noVariantFound'],
  NO_VARIANT_FOUND: en.NO_VARIANT_FOUND,
  INVENTORY_UNAVAILABLE: en.INVENTORY_UNAVAILABLE,
};
