import { Suspense } from 'react';
import { Platform } from 'react-native';
import { Camera } from 'react-native-camera-kit';
import { check, PERMISSIONS, request } from 'react-native-permissions';
import type { BarcodeCameraProps } from './BarcodeCameraTypes';

const NAME = Platform.OS === 'ios' ? PERMISSIONS.IOS.CAMERA : PERMISSIONS.ANDROID.CAMERA;

/** Tells whether the camera may be used, without asking the shopper. */
export const checkCamera = () => check(NAME);
export const requestCamera = () => request(NAME);

/** The camera's picture, which is scanned for codes. */
export const BarcodeCamera = ({
  isTorchOn,
  isPaused,
  onRead,
  onFailure,
  title,
  ...view
}: BarcodeCameraProps) => (
  // The library loads its camera late.
  <Suspense>
    <Camera
      {...view}
      // Without a ref, the library changes props that React has frozen in development.
      ref={null}
      accessibilityLabel={title}
      torchMode={isTorchOn ? 'on' : 'off'}
      scanBarcode
      onReadCode={({ nativeEvent }) => {
        if (!isPaused) onRead(nativeEvent.codeStringValue);
      }}
      onError={onFailure}
    />
  </Suspense>
);
