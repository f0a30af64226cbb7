import { useImperativeHandle, useRef } from 'react';
import Player, { ResizeMode, type VideoRef } from 'react-native-video';
import type { VideoProps } from './VideoProps';

/** A film without controls. */
export function Video({
  uri,
  isPaused = false,
  isMuted = true,
  repeat = false,
  resizeMode = 'cover',
  playInBackground = false,
  onLoad,
  onEnd,
  onError,
  ref,
  style,
  testID,
}: VideoProps) {
  const player = useRef<VideoRef>(null);
  useImperativeHandle(ref, () => ({
    pause: () => player.current?.pause(),
    resume: () => player.current?.resume(),
    seek: (seconds) => player.current?.seek(seconds),
  }));
  return (
    <Player
      ref={player}
      source={{ uri }}
      paused={isPaused}
      muted={isMuted}
      repeat={repeat}
      resizeMode={resizeMode === 'cover' ? ResizeMode.COVER : ResizeMode.CONTAIN}
      playWhenInactive
      playInBackground={playInBackground}
      ignoreSilentSwitch="obey"
      disableFocus={isMuted}
      onLoad={onLoad}
      onEnd={onEnd}
      onError={onError}
      style={style}
      testID={testID}
    />
  );
}
