import Player, { ResizeMode, ViewType } from 'react-native-video';
import type { VideoProps } from './VideoProps';

/**
 * A silent film without controls. It rests while the app is in the background, and neither stops the shopper's music nor
 * keeps the screen lit.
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
    ignoreSilentSwitch="obey"
    preventsDisplaySleepDuringVideoPlayback={false}
    playWhenInactive
    resizeMode={resizeMode === 'cover' ? ResizeMode.COVER : ResizeMode.CONTAIN}
    // The other kind lies in a window of its own, which round corners do not cut.
    viewType={ViewType.TEXTURE}
    onLoad={() => onLoad?.()}
    onEnd={onEnd}
    onError={() => onError?.()}
  />
);
