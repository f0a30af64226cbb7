import type { TextKey } from '@/i18n/TextKey';
import { Address } from '@/models/Address';
import { ObjectMapper } from '@/models/ObjectMapper';
import { areaNameOf, readable, regionNameOf } from './addressText';

export interface ChangeLine {
  label: TextKey;
  oldFieldInfo: string;
  updatedFieldInfo: string;
  /** Nothing changes in this line. */
  isShow: boolean;
}

const LINES: [label: TextKey, read: (address: Address) => string][] = [
  ['myAccount:emirate', regionNameOf],
  ['common:area', areaNameOf],
  ['common:buildingName', ({ addressLine1 }) => readable(addressLine1)],
  ['common:floorApartment', ({ addressLine2 }) => readable(addressLine2)],
  ['myAccount:mobileNumber', ({ phoneNumber }) => phoneNumber],
];

/** A saved address beside what the shop would rather write, line by line. */
export const changeLines = (saved: Address, suggested: Address): ChangeLine[] =>
  LINES.map(([label, read]) => {
    const [before, after] = [read(saved), read(suggested).trim()];
    return { label, oldFieldInfo: before, updatedFieldInfo: after, isShow: after === '' || after === before };
  });

const TAKEN_OVER = ['addressLine1', 'addressLine2', 'phoneNumber', 'latitude', 'longitude'] as const;
const PLACE = ['region', 'area', 'regionCode', 'regionName', 'regionAreaCode', 'regionAreaName'] as const;

/** The saved address once the shopper has answered: what the suggestion leaves out stays. */
export function answeredAddress(saved: Address, suggested: Address | undefined): Address {
  const json = ObjectMapper.serialize(saved) as Record<string, unknown>;
  const better = suggested ? (ObjectMapper.serialize(suggested) as Record<string, unknown>) : {};
  const told = [...TAKEN_OVER, ...(suggested?.regionAreaCode ? PLACE : [])].filter((name) =>
    String(better[name] ?? '').trim(),
  );
  return ObjectMapper.deserialize(Address, {
    ...json,
    ...Object.fromEntries(told.map((name) => [name, better[name]])),
    tempAddress: false,
    tempAddressPK: '',
  });
}
