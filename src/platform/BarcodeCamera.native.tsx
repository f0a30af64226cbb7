import { Suspense } from 'react';
import { Platform } from 'react-native';
import { Camera } from 'react-native-camera-kit';
import { PERMISSIONS } from 'react-native-permissions';
import type { BarcodeCameraProps } from './BarcodeCameraTypes';
import { phonePermission } from './phonePermission';

const camera = phonePermission(Platform.OS === 'ios' ? PERMISSIONS.IOS.CAMERA : PERMISSIONS.ANDROID.CAMERA);

/** Tells whether the camera may be used, without asking the shopper. */
export const checkCamera = camera.check;
export const requestCamera = camera.request;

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
      // On an iPhone, the picture would end at dark bars.
      resizeMode="cover"
      torchMode={isTorchOn ? 'on' : 'off'}
      scanBarcode
      onReadCode={({ nativeEvent }) => {
        if (!isPaused) onRead(nativeEvent.codeStringValue);
      }}
      onError={onFailure}
    />
  </Suspense>
);
