import { useCallback, useEffect, useState } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { getPosition } from '@/platform/Position';
import type { Position } from '@/platform/PositionTypes';
import { PermissionService } from '@/utils/PermissionService';

/** Start of the map when the shopper's position is unknown. */
export const defaultPosition = (): Position => ({
  latitude: Number(ConfigHelper.getDefaultLatitude()),
  longitude: Number(ConfigHelper.getDefaultLongitude()),
});

/** Asks the shopper once; nothing without permission, signal or services. */
export const askForPosition = async (): Promise<Position | undefined> =>
  (await PermissionService.askForLocation()) ? getPosition() : undefined;

/** The shopper's position, once it is known. */
export function useShopperPosition(isEnabled: boolean) {
  const [position, setPosition] = useState<Position>();
  const find = useCallback(async () => {
    const shopperPosition = await askForPosition();
    if (shopperPosition) setPosition(shopperPosition);
  }, []);
  useEffect(() => {
    if (isEnabled) find();
  }, [isEnabled, find]);
  return { position, find };
}
