/** Back ends whose orders another one lists with its own. */
export const OrderSourceType = { hybris: 'hybris', magento: 'magento' } as const;
export type OrderSource = keyof typeof OrderSourceType;
