import type { Store } from '../../catalogue/places';
import type { Language } from '../../catalogue/types';
import { inSecondForm } from '../../secondForms';
import type { World } from '../../world';
import { storeRecord } from '../storeRecord';

/** A store of the Broadleaf services, which may write its place as plain texts. */
export function storeOf(world: World, store: Store, language: Language) {
  const record = storeRecord(store, language);
  if (!inSecondForm(world)) return record;
  const { geoPoint: _inAddress, address, ...others } = record;
  const { formattedAddress: _asLine, town: city, area, region: _asText, country, ...place } = address;
  return {
    ...others,
    areaCode: area.code,
    address: { ...place, city, postalCode: area.code, country: country.isocode },
  };
}
