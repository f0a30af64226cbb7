import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import type { PictureProps } from '@/platform/PictureProps';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { theme } from '@/theme/theme';
import { ScaledImagePlaceholder } from './ScaledImagePlaceholder';

interface Size {
  width: number;
  height: number;
}

interface Props extends Partial<Size> {
  uri: string;
  resizeMode?: PictureProps['resizeMode'];
  style?: StyleProp<ViewStyle>;
  /** Tells a carousel that it can start. */
  startRenderCarousel?: (isLoaded: boolean) => void;
  /** Background while the picture loads, so that text over it can be read. */
  groundColor?: string;
}

/** Height reserved for pictures of unknown proportions, as part of the width. */
const USUAL_RATIO = 9 / 16;

/** The frame's size, from the loaded picture's proportions. */
function sizeOf({ width, height }: Props, natural: Size | undefined) {
  const ratio = natural && natural.height / natural.width;
  if (width && height) return { width, height };
  if (height) return { width: ratio ? height / ratio : undefined, height };
  const wide = width ?? theme.viewport.width;
  return { width: wide, height: Math.round(wide * (ratio || USUAL_RATIO)) };
}

/** Configured priority and caching. On Android, pictures are excluded by parts of their address. */
function cacheSettings(uri: string): Partial<PictureProps> {
  const { enabled, fastImageExcludedURLs, priority, cache } = ConfigHelper.fastImageConfigInfo();
  const isExcluded = PlatformUtils.isAndroid() && fastImageExcludedURLs.some((part) => uri.includes(part));
  if (!enabled || isExcluded) return {};
  return {
    priority: (priority || 'high') as PictureProps['priority'],
    cache: (cache || 'web') as PictureProps['cache'],
  };
}

/** A picture that editors chose. */
export function ScaledImage(props: Props) {
  const { resizeMode = 'contain', style } = props;
  const [natural, setNatural] = useState<Size>();
  // Content often leaves the scheme out.
  const uri = props.uri.startsWith('//') ? `https:${props.uri}` : props.uri;

  return (
    <View style={[styles.frame, style, sizeOf(props, natural)]}>
      {!natural && <ScaledImagePlaceholder isBanner groundColor={props.groundColor} />}
      <Picture
        {...cacheSettings(uri)}
        source={uri}
        resizeMode={resizeMode}
        testID="iScaledImage"
        style={[styles.picture, { opacity: natural ? 1 : 0 }]}
        onLoadStart={() => setNatural(undefined)}
        onLoad={(loaded) => {
          setNatural(loaded);
          props.startRenderCarousel?.(true);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
