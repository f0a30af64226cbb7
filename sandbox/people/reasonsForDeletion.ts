/** The back end's reasons for deleting an account. */
export const reasonsForDeletion = [
  { reasonCode: 'MOVING', en: 'I am moving to another country', ar: 'سأنتقل إلى بلد آخر' },
  { reasonCode: 'PRIVACY', en: 'I have concerns about my privacy', ar: 'لديّ مخاوف بشأن خصوصيتي' },
  { reasonCode: 'TOO_MANY_MESSAGES', en: 'I receive too many messages', ar: 'تصلني رسائل كثيرة جدًا' },
  { reasonCode: 'DUPLICATE_ACCOUNT', en: 'I have another account', ar: 'لديّ حساب آخر' },
  { reasonCode: 'NO_LONGER_SHOPPING', en: 'I no longer shop here', ar: 'لم أعد أتسوّق هنا' },
  { reasonCode: 'BAD_EXPERIENCE', en: 'I was not happy with my orders', ar: 'لم أكن راضيًا عن طلباتي' },
  { reasonCode: 'APP_PROBLEMS', en: 'The app does not work well for me', ar: 'التطبيق لا يعمل لديّ جيدًا' },
  { reasonCode: 'OTHER', en: 'Another reason', ar: 'سبب آخر' },
];
