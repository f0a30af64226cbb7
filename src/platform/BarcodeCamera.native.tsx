import NativeCamera from './BarcodeCameraNativeComponent';
import type { BarcodeCameraProps, CameraPermission } from './BarcodeCameraTypes';
import { hostModule } from './hostModule';

const host = () => hostModule('CameraPermission');

/** Tells whether the camera may be used, without asking the shopper. */
export const checkCamera = async (): Promise<CameraPermission> => (await host()?.check()) ?? 'unavailable';

export const requestCamera = async (): Promise<CameraPermission> =>
  (await host()?.request()) ?? 'unavailable';

/** The camera's picture, which is scanned for codes. */
export const BarcodeCamera = ({ onRead, onFailure, title, ...view }: BarcodeCameraProps) => (
  <NativeCamera
    {...view}
    aria-label={title}
    onRead={({ nativeEvent }) => onRead(nativeEvent.code)}
    onFailure={() => onFailure()}
  />
);
