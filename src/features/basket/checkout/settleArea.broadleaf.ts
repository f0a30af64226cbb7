/** The Broadleaf delivery step uses the area of its own address. */
export const settleArea = async (): Promise<void> => {};
