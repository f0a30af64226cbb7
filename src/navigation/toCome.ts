import type { ComponentType, PropsWithChildren } from 'react';
import { stillToCome } from '@/utils/stillToCome';
import { onDeepLinkPress } from './deepLinks';

interface CaptureProps extends PropsWithChildren {
  captureScreens: boolean;
  captureTouches: boolean;
}

export const navigationToCome = {
  captureWrapper: stillToCome(
    'analytics',
    'the recorder of product analytics, inside which the app is drawn while that service runs',
    (): ComponentType<CaptureProps> | undefined => undefined,
  ),
  openAttributedLink: stillToCome(
    'analytics',
    'the service that knows where an address that opens the app came from',
    (url: string): void => {
      onDeepLinkPress(url, 'ACTIVE');
    },
  ),
};
