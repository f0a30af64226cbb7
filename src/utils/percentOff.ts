/** Reduction in whole per cent; 0 without one. */
export const percentOff = (price: number, wasPrice: number): number =>
  wasPrice > price ? Math.round((1 - price / wasPrice) * 100) : 0;
