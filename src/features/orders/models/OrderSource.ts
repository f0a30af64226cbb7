/** Back ends whose orders another one lists with its own. */
export type OrderSource = 'hybris' | 'magento';
