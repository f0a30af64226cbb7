export const orderReturnRefund = {} as const;
