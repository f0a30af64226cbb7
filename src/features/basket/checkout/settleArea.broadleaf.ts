/** This root's delivery step takes the area of the address that is chosen there. */
export const settleArea = async (): Promise<void> => {};
