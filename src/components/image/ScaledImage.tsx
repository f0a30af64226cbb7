import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { addScheme } from '@/config/addScheme';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import type { PictureProps } from '@/platform/PictureProps';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { theme } from '@/theme/theme';
import { keepRatio, ratioOf } from './pictureRatios';
import { ScaledImagePlaceholder } from './ScaledImagePlaceholder';

export interface ScaledImageProps {
  uri: string;
  width?: number;
  /** Without it, the picture keeps its own proportions. */
  height?: number;
  /** Height until it has loaded, as part of the width. */
  expectedRatio?: number;
  resizeMode?: PictureProps['resizeMode'];
  style?: StyleProp<ViewStyle>;
  onLoaded?: (uri: string) => void;
  /** Background while the picture loads, so that text over it can be read. */
  groundColor?: string;
}

function sizeOf({ uri, width = theme.viewport.width, height, expectedRatio = 9 / 16 }: ScaledImageProps) {
  return { width, height: height ?? Math.round(width * (ratioOf(uri) || expectedRatio)) };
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
export function ScaledImage(props: ScaledImageProps) {
  const { resizeMode = 'contain', style } = props;
  const [isLoaded, setLoaded] = useState(false);
  const uri = addScheme(props.uri);

  return (
    <View style={[styles.frame, style, sizeOf(props)]}>
      {!isLoaded && <ScaledImagePlaceholder isBanner groundColor={props.groundColor} />}
      <Picture
        {...cacheSettings(uri)}
        source={uri}
        resizeMode={resizeMode}
        testID="iScaledImage"
        style={[styles.picture, { opacity: isLoaded ? 1 : 0 }]}
        onLoadStart={() => setLoaded(false)}
        onLoad={(size) => {
          keepRatio(props.uri, size.height / size.width);
          setLoaded(true);
          props.onLoaded?.(props.uri);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
