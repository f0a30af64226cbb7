import { flagOf } from '@/utils/flagOf';

/** A range of order values with one delivery charge. */
interface ShippingBand {
  minimum: number;
  fixedPricePerGroup?: { amount?: { amount?: number } }[];
}

export interface ShippingMethod {
  name: string;
  /** True when delivery is free for any order. */
  freeShipOfferAvailable?: boolean;
  bands?: ShippingBand[];
}

export const ShippingMethodNames = {
  standard: 'qrt.shipping.standard.name',
  concept: 'qrt.shipping.conceptdeliverystandard.name',
} as const;

const getBandCharge = ({ fixedPricePerGroup }: ShippingBand): number =>
  fixedPricePerGroup?.[0]?.amount?.amount ?? 0;

/** Of several methods with the same name, takes the first with more than one price band, or else the first. */
function findMethod(methods: ShippingMethod[] | null | undefined, name: string): ShippingMethod | undefined {
  const sameNameMethods = (methods ?? []).filter((method) => method.name === name);
  return sameNameMethods.find(({ bands = [] }) => bands.length > 1) ?? sameNameMethods[0];
}

/**
 * The order's worth from which delivery is free: 0 when an offer makes any delivery free, nothing when it never is. A
 * free band from 0 counts for nothing, because it may just lack its price.
 */
export function freeDeliveryThreshold(
  methods: ShippingMethod[] | null | undefined,
  name: string,
): number | undefined {
  const method = findMethod(methods, name);
  if (flagOf(method?.freeShipOfferAvailable)) return 0;
  const freeBands = (method?.bands ?? []).filter((band) => getBandCharge(band) === 0);
  return freeBands.length > 0 ? Math.min(...freeBands.map(({ minimum }) => minimum)) || undefined : undefined;
}

/** The delivery cost below the threshold; 0 when delivery is always free. */
export function chargeBelowThreshold(methods: ShippingMethod[] | null | undefined, name: string): number {
  const charges = (findMethod(methods, name)?.bands ?? []).map(getBandCharge);
  return charges.find((charge) => charge !== 0) ?? 0;
}
