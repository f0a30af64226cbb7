import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { allQuiet } from '@/testing/allQuiet';
import { sandbox } from '@/testing/sandbox';
import { PermissionService } from '@/utils/PermissionService';
import { isStation, ShippingType } from '../collectionPoints';
import { useCollectionPoints } from './useCollectionPoints';

afterEach(() => vi.restoreAllMocks());

test('a shopper who refuses the position is not asked again until the settings allow it', async () => {
  const askForLocation = vi.spyOn(PermissionService, 'askForLocation');
  const phone = (switches: Record<string, string>) => sandbox.shared.steer('phone', { switches });
  phone({ position: 'refused' });
  const options = {
    navigation: {} as AppNavigation,
    openPlaceSearch: vi.fn(),
    screenType: ShippingType.Fodel,
  };
  const { result } = renderHook(() => useCollectionPoints(options));
  await waitFor(() => expect(askForLocation).toHaveBeenCalledOnce());
  await allQuiet();
  // On Android the permission dialog itself counts as leaving the app for a moment.
  await act(async () => result.current.returnFromSettings());
  expect(askForLocation).toHaveBeenCalledOnce();

  phone({ position: 'not found' });
  await act(async () => result.current.returnFromSettings());
  await waitFor(() => expect(askForLocation).toHaveBeenCalledTimes(2));
});

test('a traveller is not offered collection points of another country', async () => {
  const options = {
    navigation: {} as AppNavigation,
    openPlaceSearch: vi.fn(),
    screenType: ShippingType.Fodel,
    shippingDetails: { collectionPointPartnerDetails: { appKey: 'sandbox' } },
  };
  const { result } = renderHook(() => useCollectionPoints(options));
  const countriesAround = async (latitude: number, longitude: number) => {
    await act(async () => result.current.searchHere({ latitude, longitude }));
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    return new Set(result.current.entries.map((point) => isStation(point) && point.countryIsoCode));
  };
  const [dubai, kuwait] = [await countriesAround(25.2, 55.27), await countriesAround(29.33, 48.05)];
  expect([...dubai, ...kuwait]).toEqual([LocaleService.current().countryCode]);
});
