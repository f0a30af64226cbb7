/** A store or a partner's shop where an order waits. */
export interface PickUpPlace {
  name: string;
  formattedAddress: string;
  workingHours?: string;
  /** The way to the counter for large items. */
  pickupDirections?: string;
  latitude?: number;
  longitude?: number;
}

/** The pickup place of a cart or order: a store's record, whose name is a code, or a single line. */
export interface PointOfService extends Partial<PickUpPlace> {
  displayName?: string;
  address?: { formattedAddress?: string; addressLine1?: string };
  geoPoint?: { latitude?: number; longitude?: number };
}

/** Returns nothing when there is no place. Some back ends then send an empty record. */
export function pickUpPlaceOf(record: PointOfService | undefined): PickUpPlace | undefined {
  const name = record?.displayName || record?.name;
  if (!name) return undefined;
  const { address, geoPoint, workingHours, pickupDirections, latitude, longitude } = record;
  return {
    name,
    formattedAddress: address?.formattedAddress || address?.addressLine1 || (record.formattedAddress ?? ''),
    workingHours,
    pickupDirections,
    latitude: geoPoint?.latitude ?? latitude,
    longitude: geoPoint?.longitude ?? longitude,
  };
}
