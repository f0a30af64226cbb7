const message = (title: [en: string, ar: string], description: [en: string, ar: string]) => ({
  title: { en: title[0], ar: title[1] },
  description: { en: description[0], ar: description[1] },
});

const FAILED: [string, string] = ['Payment failed', 'تعذّر الدفع'];
const POINTS: [string, string] = ['Ovanti points not used', 'لم تُستخدم نقاط أوفانتي'];
const OTHER_CARD: [string, string] = [
  'Please try another card or payment method.',
  'يُرجى تجربة بطاقة أخرى أو طريقة دفع أخرى.',
];

/** Texts for failed payments, by the back end's code. */
export const paymentErrorMessages = {
  'checkout.error.authorization.failed': message(FAILED, OTHER_CARD),
  'checkout.card.technical.tryagain.error': message(FAILED, [
    'Your bank has a technical problem. Please try again in a few minutes.',
    'يواجه بنكك مشكلة تقنية. يُرجى المحاولة مرة أخرى بعد بضع دقائق.',
  ]),
  'checkout.card.technical.use.different.error': message(FAILED, [
    'Your bank has a technical problem. Please use another card.',
    'يواجه بنكك مشكلة تقنية. يُرجى استخدام بطاقة أخرى.',
  ]),
  'checkout.card.declined.by.bank.error': message(
    ['Declined by your bank', 'رفض البنك العملية'],
    ['Please contact your bank or use another card.', 'يُرجى التواصل مع بنكك أو استخدام بطاقة أخرى.'],
  ),
  'checkout.card.internet.issue.error': message(
    ['Connection lost', 'انقطع الاتصال'],
    [
      'You haven’t been charged. Please check your internet connection and try again.',
      'لم يُخصم أي مبلغ. يُرجى التحقق من اتصالك بالإنترنت والمحاولة مرة أخرى.',
    ],
  ),
  'checkout.card.3d.secure.error': message(
    ['Card not verified', 'لم يتم التحقق من البطاقة'],
    [
      'Your bank couldn’t confirm that it is you. Please try again.',
      'لم يتمكن بنكك من تأكيد هويتك. يُرجى المحاولة مرة أخرى.',
    ],
  ),
  'checkout.card.insufficient.funds.error': message(['Not enough funds', 'الرصيد غير كافٍ'], OTHER_CARD),
  'checkout.card.exceeded.withdrawl.limit.error': message(
    ['Card limit reached', 'تم بلوغ حد البطاقة'],
    OTHER_CARD,
  ),
  'checkout.card.expired.error': message(['Card expired', 'انتهت صلاحية البطاقة'], OTHER_CARD),
  'checkout.card.invalid.details.error': message(
    ['Card details incorrect', 'بيانات البطاقة غير صحيحة'],
    [
      'Please check the number, expiry date and security code.',
      'يُرجى التحقق من الرقم وتاريخ الانتهاء ورمز الأمان.',
    ],
  ),
  'loyalty.partner.unreachable': message(POINTS, [
    'We can’t reach Ovanti right now. Please try again in a few minutes.',
    'لا يمكننا الاتصال بأوفانتي حاليًا. يُرجى المحاولة مرة أخرى بعد بضع دقائق.',
  ]),
  'loyalty.redeem.failed': message(POINTS, [
    'Your points couldn’t be redeemed. Please try again.',
    'تعذّر استبدال نقاطك. يُرجى المحاولة مرة أخرى.',
  ]),
  'loyalty.not.enough.points': message(POINTS, [
    'You don’t have enough points for this amount.',
    'ليس لديك نقاط كافية لهذا المبلغ.',
  ]),
  'loyalty.card.is.not.ok.to.redeem': message(POINTS, [
    'Points can’t be redeemed with this Ovanti account.',
    'لا يمكن استبدال النقاط بحساب أوفانتي هذا.',
  ]),
  'loyalty.minimum.points.to.redeem': message(POINTS, [
    'You haven’t yet reached the number of points from which they can be redeemed.',
    'لم تصل بعد إلى الحد الأدنى من النقاط القابلة للاستبدال.',
  ]),
  'checkout.payment.pending.issue': message(
    ['Payment on hold', 'الدفع قيد المراجعة'],
    [
      'Your bank is still checking this payment. Please don’t pay again.',
      'لا يزال بنكك يراجع عملية الدفع هذه. يُرجى عدم الدفع مرة أخرى.',
    ],
  ),
};
