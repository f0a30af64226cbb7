import { useEffect, useRef } from 'react';
import { unstable_createElement as createElement } from 'react-native-web';
import type { VideoProps } from './VideoProps';

/** A silent film without controls. */
export function Video({
  uri,
  isPaused = false,
  repeat = false,
  resizeMode = 'cover',
  onLoad,
  onEnd,
  onError,
  style,
}: VideoProps) {
  const player = useRef<HTMLVideoElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another film starts as this one is
  useEffect(() => {
    if (!player.current) return;
    // React sets "muted" too late for a film that starts by itself.
    player.current.muted = true;
    if (isPaused) player.current.pause();
    // Some browsers refuse to play. The first picture stays then.
    else player.current.play()?.catch(() => {});
  }, [isPaused, uri]);

  return createElement('video', {
    ref: player,
    src: uri,
    loop: repeat,
    playsInline: true,
    preload: 'metadata',
    disablePictureInPicture: true,
    tabIndex: -1,
    'aria-hidden': true,
    onLoadedMetadata: () => onLoad?.(),
    onEnded: () => onEnd?.(),
    onError: () => onError?.(),
    style: [{ objectFit: resizeMode }, style],
  });
}
