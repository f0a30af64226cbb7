export const ovantiPayWallet = {
  am: 'am',
  pm: 'pm',
  promotionOffer: 'Cashback offers',
  cashbackWillBeCredit: 'It reaches your wallet once the cards are sent.',
  cashbackUnlinkedGiftCard: 'Activate your OvantiPay wallet to get it.',
} as const;
