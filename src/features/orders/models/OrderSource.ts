/** Other back ends whose orders the Broadleaf app shows too. */
export type OrderSource = 'hybris' | 'magento';
