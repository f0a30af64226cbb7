import type { CountryCode } from '../catalogue/concepts';

export interface Terms {
  charge: number;
  /** Order value from which delivery is free. */
  freeFrom: number;
}

type Row = [charge: number, freeFrom: number, largeCharge: number, largeFreeFrom: number];

const rows: Record<CountryCode, Row> = {
  ae: [15, 150, 99, 2000],
  sa: [20, 200, 99, 2000],
  kw: [1.5, 15, 8, 160],
  bh: [1.5, 15, 10, 200],
  om: [1.5, 15, 10, 200],
  qa: [15, 150, 99, 2000],
  eg: [60, 1500, 400, 15000],
  in: [79, 999, 499, 20000],
};

/** What delivery costs, by courier and by the furniture fleet. */
export const deliveryTerms = Object.fromEntries(
  Object.entries(rows).map(([country, [charge, freeFrom, largeCharge, largeFreeFrom]]) => [
    country,
    { courier: { charge, freeFrom }, fleet: { charge: largeCharge, freeFrom: largeFreeFrom } },
  ]),
) as Record<CountryCode, { courier: Terms; fleet: Terms }>;
