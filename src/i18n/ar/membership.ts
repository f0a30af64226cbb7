export const membership = {
  myAccount: {
    addToQualify: 'أضف {{amount}} لتُحتسب عملية الشراء هذه للمستوى ',
    whatCounts: 'ما الذي يُحتسب؟',
    whatCountsText: 'تُحتسب لمستواك كل عملية شراء بقيمة {{amount}} أو أكثر بعد وصول المشتريات.',
  },
  ovantiPayWallet: {
    activateLaterToast: 'يمكنك تفعيل محفظتك من حسابك في أي وقت.',
    moneyWaits: '{{amount}} في انتظارك',
    moneyWaitsText: 'فعّل محفظتك لتدفع جزءًا من هذه السلة.',
    notNow: 'ليس الآن',
  },
} as const;
