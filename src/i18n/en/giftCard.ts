export const giftCard = {} as const;
