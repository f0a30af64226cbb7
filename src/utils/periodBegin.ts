const DAY_MS = 24 * 60 * 60 * 1000;

/** The first day of a period that ends today. One and three months count as 30 and 90 days. */
export function periodBegin(months: number): number {
  const days = months <= 3 ? months * 30 : Math.ceil((months * 365) / 12);
  return Date.now() - days * DAY_MS;
}
