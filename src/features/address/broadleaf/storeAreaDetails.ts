import { areaChoice } from '../areaChoice';
import { findArea } from '../services/regionPlaces';

/** `areaChoice` for who knows an area by its codes. Both callbacks hear of it once it counts. */
export async function storeAreaDetails(
  areaCode: string,
  regionCode: string,
  areaName: string,
  onName?: (name: string) => void,
  onCode?: (code: string) => void,
  _signedIn?: unknown,
  storeCode?: string,
): Promise<void> {
  const known = await findArea(areaCode, regionCode).catch(() => undefined);
  await areaChoice.choose({
    regionName: '',
    warehouseCode: '',
    zone: '',
    ...known,
    code: areaCode,
    regionCode,
    name: areaName,
    storeCode: storeCode ?? known?.storeCode ?? '',
  });
  onName?.(areaName);
  onCode?.(areaCode);
}
