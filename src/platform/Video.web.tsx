import { useEffect, useImperativeHandle, useRef } from 'react';
import { unstable_createElement as createElement } from 'react-native-web';
import type { VideoProps } from './VideoProps';

/** A film without controls. */
export function Video({
  uri,
  isPaused = false,
  isMuted = true,
  repeat = false,
  resizeMode = 'cover',
  onLoad,
  onEnd,
  onError,
  ref,
  style,
  testID,
}: VideoProps) {
  const player = useRef<HTMLVideoElement>(null);
  // Browsers refuse films with sound that nobody asked for; the first picture stays then.
  const play = () => player.current?.play()?.catch(() => {});

  useImperativeHandle(ref, () => ({
    pause: () => player.current?.pause(),
    resume: () => play(),
    seek: (seconds) => {
      if (player.current) player.current.currentTime = seconds;
    },
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another film starts as this one is
  useEffect(() => {
    // React sets "muted" too late for a film that starts by itself.
    if (player.current) player.current.muted = isMuted;
    if (isPaused) player.current?.pause();
    else play();
  }, [isPaused, isMuted, uri]);

  return createElement('video', {
    ref: player,
    src: uri,
    loop: repeat,
    playsInline: true,
    preload: 'metadata',
    disablePictureInPicture: true,
    tabIndex: -1,
    'aria-hidden': true,
    testID,
    onLoadedMetadata: ({ currentTarget }: { currentTarget: HTMLVideoElement }) =>
      onLoad?.({
        duration: currentTarget.duration,
        naturalSize: { width: currentTarget.videoWidth, height: currentTarget.videoHeight },
      }),
    onEnded: () => onEnd?.(),
    onError: () => onError?.(),
    style: [{ objectFit: resizeMode }, style],
  });
}
