import type { CountryCode } from '../catalogue/concepts';

export interface Terms {
  charge: number;
  /** Order value from which delivery is free. */
  freeFrom: number;
}

type Row = [charge: number, freeFrom: number, largeCharge: number, largeFreeFrom: number, express: number];

const rows: Record<CountryCode, Row> = {
  ae: [15, 150, 99, 2000, 50],
  sa: [20, 200, 99, 2000, 50],
  kw: [1.5, 15, 8, 160, 4],
  bh: [1.5, 15, 10, 200, 5],
  om: [1.5, 15, 10, 200, 5],
  qa: [15, 150, 99, 2000, 50],
  eg: [60, 1500, 400, 15000, 200],
  in: [79, 999, 499, 20000, 250],
};

/** Delivery prices: courier, furniture fleet, collection point, and surcharges for express and same-day delivery. */
export const deliveryTerms = Object.fromEntries(
  Object.entries(rows).map(([country, [charge, freeFrom, largeCharge, largeFreeFrom, express]]) => [
    country,
    {
      courier: { charge, freeFrom },
      fleet: { charge: largeCharge, freeFrom: largeFreeFrom },
      point: { charge: charge / 2, freeFrom },
      express,
      sameDay: charge,
    },
  ]),
) as Record<CountryCode, { courier: Terms; fleet: Terms; point: Terms; express: number; sameDay: number }>;
