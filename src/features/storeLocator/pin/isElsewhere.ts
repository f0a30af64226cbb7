import { areaNameOf, regionNameOf } from '@/features/address/addressText';
import type { MapLocationDetails } from '@/features/address/sharedAddressUtils';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import { getbestMatch } from '@/utils/textSimilarity';

const ALIKE = 70;

/** The map's names of regions are longer than the shop's. */
const plain = (name: string): string =>
  name.replace(I18nService.t('common:province'), '').replace(I18nService.t('common:governorate'), '').trim();

const isAlike = (one: string, other: string): boolean =>
  one === '' || other === '' || getbestMatch(plain(one), plain(other)) >= ALIKE;

/** Whether a pin lies outside the region or the area of its address. A name that is missing proves nothing. */
export const isElsewhere = (
  { emirate, area }: Pick<MapLocationDetails, 'emirate' | 'area'>,
  address: Address,
): boolean => !isAlike(emirate, regionNameOf(address)) || !isAlike(area, areaNameOf(address));
