import type { CountryCode } from '../catalogue/concepts';
import { type Area, findArea } from '../catalogue/places';
import type { SavedAddress } from '../people/accounts';
import { Refusal } from '../Refusal';

/** An area in any country: a shopper may have addresses in several. */
export function knownArea(code = ''): Area {
  const area = findArea(code);
  if (!area) throw new Refusal('unknown area');
  return area;
}

/** Areas of another country are unknown here. */
export function areaIn(country: CountryCode, code?: string): Area {
  const area = knownArea(code);
  if (area.country !== country) throw new Refusal('unknown area');
  return area;
}

/** Refuses an address without its area, or in India without its postal code. */
export function checkAddress(country: CountryCode, { area, postalCode }: SavedAddress): void {
  if (country !== 'in' || area) areaIn(country, area);
  else if (!postalCode) throw new Refusal('no address');
}
