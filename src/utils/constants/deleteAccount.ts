/**
 * Holds the texts shown around deleting an account, in English and Arabic. Both exported lists of
 * reasons are made from this one list, so their order and codes agree, and a reason added here
 * appears in both. The other texts are kept side by side under "en" and "ar", and the consequences
 * stand in the same order in each language.
 */
const reasons = [
  {
    reasonCode: 'PRIVACY',
    en: 'I have concerns about my privacy',
    ar: 'لديّ مخاوف بشأن خصوصيتي',
  },
  {
    reasonCode: 'TOO_MANY_MESSAGES',
    en: 'I receive too many messages',
    ar: 'تصلني رسائل كثيرة جدًا',
  },
  {
    reasonCode: 'DUPLICATE_ACCOUNT',
    en: 'I have another account',
    ar: 'لديّ حساب آخر',
  },
  {
    reasonCode: 'NO_LONGER_SHOPPING',
    en: 'I no longer shop here',
    ar: 'لم أعد أتسوّق هنا',
  },
  {
    reasonCode: 'BAD_EXPERIENCE',
    en: 'I was not happy with my orders',
    ar: 'لم أكن راضيًا عن طلباتي',
  },
  {
    reasonCode: 'APP_PROBLEMS',
    en: 'The app does not work well for me',
    ar: 'التطبيق لا يعمل لديّ جيدًا',
  },
  {
    reasonCode: 'OTHER',
    en: 'Another reason',
    ar: 'سبب آخر',
  },
];

/** Reasons in English: the text shown, and the code that is sent. */
export const deleteAccountReasonsEn = reasons.map(({ reasonCode, en }) => ({ reason: en, reasonCode }));
/**
 * Only the shown text differs from the English list: "PRIVACY" comes first in both, so a choice
 * gives the same code in either language.
 */
export const deleteAccountReasonsAr = reasons.map(({ reasonCode, ar }) => ({ reason: ar, reasonCode }));

/** Consequences of deleting the account. */
export const deleteAccountPoints = {
  en: [
    'You will no longer be able to sign in with this account.',
    'Your profile, saved addresses and saved cards will be removed.',
    'You will lose access to your order history, lists and favourites.',
    'Unused vouchers and offers will no longer be available to you.',
  ],
  ar: [
    'لن تتمكن من تسجيل الدخول بهذا الحساب بعد ذلك.',
    'سيُحذف ملفك الشخصي وعناوينك وبطاقاتك المحفوظة.',
    'لن تتمكن من الوصول إلى سجل طلباتك وقوائمك ومفضلتك.',
    'لن تتوفر لك القسائم والعروض التي لم تستخدمها.',
  ],
};

/**
 * Names the exception for records kept by law, so a change of meaning has to be made in both
 * languages.
 */
export const deleteTermsAndCondition = {
  en: 'I understand that my account will be deleted permanently, except for records that must be kept by law.',
  ar: 'أفهم أن حسابي سيُحذف نهائيًا، باستثناء السجلات التي يوجب القانون الاحتفاظ بها.',
};

/**
 * Says that deletion is under way, not that it is finished.
 */
export const deleteSuccessMessage = {
  en: 'We have received your request. Your account is being deleted.',
  ar: 'لقد استلمنا طلبك، وجارٍ حذف حسابك.',
};
