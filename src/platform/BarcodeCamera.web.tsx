import { useEffect, useRef, useState } from 'react';
import { unstable_createElement as createElement } from 'react-native-web';
import type { BarcodeCameraProps, CameraPermission } from './BarcodeCameraTypes';
import { askSandbox } from './browser/askSandbox';

const SIMULATED: Partial<Record<string, CameraPermission>> = {
  refused: 'denied',
  blocked: 'blocked',
  missing: 'unavailable',
};

const simulatedPermission = async (): Promise<CameraPermission | undefined> =>
  SIMULATED[await askSandbox('camera')];

const openCamera = (): Promise<MediaStream> =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: { ideal: 'environment' }, width: { ideal: 1280 }, height: { ideal: 720 } },
  });

const close = (stream?: MediaStream): void => {
  for (const track of stream?.getTracks() ?? []) track.stop();
};

/** Tells whether the camera may be used, without asking the shopper. */
export async function checkCamera(): Promise<CameraPermission> {
  const answer = await simulatedPermission();
  if (answer) return answer;
  if (!navigator.mediaDevices) return 'unavailable';
  // Some browsers have no permission of this name and ask each time.
  const status = await navigator.permissions?.query({ name: 'camera' as PermissionName }).catch(() => null);
  if (status?.state === 'granted') return 'granted';
  return status?.state === 'denied' ? 'blocked' : 'denied';
}

/** A browser asks when the camera is wanted. */
export async function requestCamera(): Promise<CameraPermission> {
  const answer = await simulatedPermission();
  if (answer) return answer;
  try {
    close(await openCamera());
    return 'granted';
  } catch (error) {
    return (error as Error).name === 'NotAllowedError' ? 'blocked' : 'unavailable';
  }
}

/** Milliseconds between two scans, so that the phone stays cool. */
const PAUSE_MS = 120;
/** Wider pictures don't make a code easier to read. */
const WIDTH = 960;

/** The camera's picture, which is scanned for codes. */
export function BarcodeCamera({
  isTorchOn = false,
  isPaused = false,
  title,
  style,
  testID,
  ...others
}: BarcodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef({ isPaused, ...others });
  latest.current = { isPaused, ...others };
  const [track, setTrack] = useState<MediaStreamTrack>();

  useEffect(() => {
    let stream: MediaStream | undefined;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const canvas = document.createElement('canvas');
    const pen = canvas.getContext('2d', { willReadFrequently: true });

    async function scan(read: (picture: ImageData) => Promise<string | undefined>): Promise<void> {
      const { videoWidth = 0, videoHeight = 0 } = video.current ?? {};
      if (videoWidth > 0 && !latest.current.isPaused && pen) {
        const scale = Math.min(1, WIDTH / videoWidth);
        canvas.width = videoWidth * scale;
        canvas.height = videoHeight * scale;
        pen.drawImage(video.current!, 0, 0, canvas.width, canvas.height);
        const code = await read(pen.getImageData(0, 0, canvas.width, canvas.height));
        if (code && !isOver && !latest.current.isPaused) latest.current.onRead(code);
      }
      if (!isOver) timer = setTimeout(scan, PAUSE_MS, read);
    }

    async function start(): Promise<void> {
      try {
        const reader = import('./browser/readBarcode');
        // The failure is handled where the reader is awaited, below.
        reader.catch(() => {});
        stream = await openCamera();
        if (isOver || !video.current) return close(stream);
        video.current.srcObject = stream;
        await video.current.play();
        setTrack(stream.getVideoTracks()[0]);
        await scan((await reader).readBarcode);
      } catch {
        close(stream);
        if (!isOver) latest.current.onFailure();
      }
    }
    start();
    return () => {
      isOver = true;
      clearTimeout(timer);
      close(stream);
    };
  }, []);

  useEffect(() => {
    // Cameras without a torch ignore this.
    track?.applyConstraints({ advanced: [{ torch: isTorchOn } as MediaTrackConstraintSet] }).catch(() => {});
  }, [track, isTorchOn]);

  return createElement('video', {
    ref: video,
    muted: true,
    playsInline: true,
    'aria-label': title,
    style: [{ objectFit: 'cover' }, style],
    testID,
  });
}
