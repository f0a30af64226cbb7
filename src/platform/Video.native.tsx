import Player, { ResizeMode } from 'react-native-video';
import type { VideoProps } from './VideoProps';

/**
 * A silent video without controls. It pauses while the app is in the background, and neither stops the shopper's music
 * nor keeps the screen lit.
 */
export const Video = ({
  uri,
  isPaused = false,
  resizeMode = 'cover',
  onLoad,
  onEnd,
  onError,
  ...others
}: VideoProps) => (
  <Player
    {...others}
    source={{ uri }}
    paused={isPaused}
    muted
    disableFocus
    preventsDisplaySleepDuringVideoPlayback={false}
    playWhenInactive
    resizeMode={resizeMode === 'cover' ? ResizeMode.COVER : ResizeMode.CONTAIN}
    onLoad={() => onLoad?.()}
    onEnd={onEnd}
    onError={() => onError?.()}
  />
);
