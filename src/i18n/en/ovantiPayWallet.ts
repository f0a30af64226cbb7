export const ovantiPayWallet = {
  am: 'am',
  pm: 'pm',
  cashbackEligible: 'Earns cashback',
  cashbackNotEligible: 'Earns no cashback',
  promotionOffer: 'Cashback offers',
  cashbackWillBeCredit: 'It reaches your wallet once the cards are sent.',
  cashbackUnlinkedGiftCard: 'Activate your Ovanti wallet to get it.',
} as const;
