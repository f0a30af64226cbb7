import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PictureSource } from '@/platform/PictureProps';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { Video } from '@/platform/Video';
import { createStyles } from '@/theme/createStyles';
import { useIsVisible } from '../base/useIsVisible';
import { Touchable } from '../button/Touchable';
import { Image } from '../image/Image';
import { encodedAddress } from './encodedAddress';

interface Props {
  videoSource: string;
  isVideoPaused?: boolean;
  isFromProductDetailsScreen?: boolean;
  onVideoPress?: () => void;
  /** A picture over the film until it runs. */
  placeholderSource?: PictureSource;
  placeholderWidth?: number;
  placeholderHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  playerStyle?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

/** A silent film as a banner. It pauses while it is out of sight, which needs a `ViewportTracker` around its list. */
export function VideoBanner({
  videoSource,
  isVideoPaused = false,
  isFromProductDetailsScreen = false,
  onVideoPress,
  placeholderSource,
  placeholderWidth,
  placeholderHeight,
  containerStyle,
  playerStyle,
  'aria-label': label,
}: Props) {
  const frame = useRef<View>(null);
  const isOnStage = useIsVisible(frame);
  const [isLoaded, setLoaded] = useState(false);
  const [isStarted, setStarted] = useState(!isVideoPaused);
  if (!isVideoPaused && !isStarted) setStarted(true);

  return (
    <Touchable
      activeOpacity={1}
      onPress={onVideoPress}
      aria-label={label}
      style={[styles.frame, containerStyle]}
    >
      <View ref={frame} collapsable={false} style={[styles.player, playerStyle]}>
        <Video
          uri={encodedAddress(videoSource)}
          isPaused={isVideoPaused || !isOnStage}
          repeat={isFromProductDetailsScreen || !PlatformUtils.isAndroid()}
          onLoad={() => setLoaded(true)}
          style={styles.film}
        />
      </View>
      {placeholderSource !== undefined && !(isLoaded && isStarted) && (
        <Image
          source={placeholderSource}
          width={placeholderWidth}
          height={placeholderHeight}
          resizeMode="cover"
          testID="vidPlaceholderImage"
          style={StyleSheet.absoluteFill}
        />
      )}
    </Touchable>
  );
}

const styles = createStyles(({ viewport }) => ({
  frame: { width: viewport.width, maxWidth: '100%', aspectRatio: 1, overflow: 'hidden' },
  player: { aspectRatio: 1, height: '100%' },
  film: { width: '100%', height: '100%' },
}));
