import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { allQuiet } from '@/testing/allQuiet';
import { sandbox } from '@/testing/sandbox';
import { PermissionService } from '@/utils/PermissionService';
import { ShippingType } from '../collectionPoints';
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
