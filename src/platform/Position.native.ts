import { hostModule } from './hostModule';
import type { Position } from './PositionTypes';

interface HostLocation {
  /** Asks for the permission too. Rejects when it is refused. */
  getCurrentPosition(): Promise<Position>;
}

/** Where the phone is; asks the shopper when it must. Nothing when that is refused or cannot be found out. */
export const getPosition = async (): Promise<Position | undefined> =>
  hostModule<HostLocation>('Location')
    ?.getCurrentPosition()
    .catch(() => undefined);
