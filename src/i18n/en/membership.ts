/** Members, their tiers and the cards that belong to them. */
export const membership = {
  myAccount: {
    addToQualify: 'Add {{amount}}, and this purchase counts for ',
    whatCounts: 'What counts?',
    whatCountsText: 'Each purchase of {{amount}} or more counts for your tier, once the goods have arrived.',
  },
  ovantiPayWallet: {
    activateLaterToast: 'You can activate your wallet in your account at any time.',
    moneyWaits: '{{amount}} is waiting for you',
    moneyWaitsText: 'Activate your wallet, and it pays a part of this basket.',
    notNow: 'Not now',
  },
} as const;
