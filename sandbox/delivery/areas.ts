import type { CountryCode } from '../catalogue/concepts';
import { type Area, findArea } from '../catalogue/places';
import { Refusal } from '../Refusal';

/** Areas of another country are unknown here. */
export function areaIn(country: CountryCode, code = ''): Area {
  const area = findArea(code);
  if (area?.country !== country) throw new Refusal('unknown area');
  return area;
}
