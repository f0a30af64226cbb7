import { areaChoice } from '@/features/address/area/areaChoice';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { StoreProviderService } from '@/store/StoreProviderService';
import { findArea } from './findArea';

const chosenArea = (): string =>
  AreaSelectionSelector.getPlainAreaCode(StoreProviderService.getStore().getState());

/** Saves the area at the shopper's position, unless the shopper has chosen one meanwhile. */
export async function saveFoundArea(): Promise<void> {
  const previousArea = chosenArea();
  const area = await findArea();
  if (chosenArea() !== previousArea) return;
  if (area) await areaChoice.choose(area);
  await LocalStorage.set(LocalStorageKeys.ONBOARDING_LOCATION_SKIP, !area);
}
