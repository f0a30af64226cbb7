import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import type { PictureProps } from '@/platform/PictureProps';
import { ScaledImagePlaceholder } from './ScaledImagePlaceholder';
import {
  addressOf,
  isFastImageEnabled,
  resizeModeOf,
  type ScaledImageRequest,
  sizeOf,
} from './scaledImageRules';

const BACKGROUND = 'background';

interface Props extends ScaledImageRequest {
  /** The background kind draws its children over the picture. */
  type?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  mirrorImage?: boolean;
  /** Tells a carousel that it can start. */
  startRenderCarousel?: (isLoaded: boolean) => void;
  isFastImageEnabledInComponent?: boolean;
  isVisualNavigationEnabled?: boolean;
  isTokenizedRedesignEnabled?: boolean;
  /** Ground while the picture loads, so that text over it can be read. */
  groundColor?: string;
  prefix?: string | number;
}

function cacheSettings({ uri, isFastImageEnabledInComponent }: Props): Partial<PictureProps> {
  if (!isFastImageEnabled(uri, isFastImageEnabledInComponent)) return {};
  const { priority, cache } = ConfigHelper.fastImageConfigInfo();
  return {
    priority: (priority || 'high') as PictureProps['priority'],
    cache: (cache || 'web') as PictureProps['cache'],
  };
}

/** A picture of a content page or a product, as large as its proportions ask. */
export function ScaledImage(props: Props) {
  const { uri, type, children, style, prefix = '' } = props;
  const [natural, setNatural] = useState<{ width: number; height: number }>();
  const isLoaded = natural !== undefined;
  const size = sizeOf(props, natural);
  const isBackground = type === BACKGROUND;

  return (
    <View style={[styles.frame, style, size]}>
      {!isLoaded && (
        <ScaledImagePlaceholder
          initialPLPImage={props.initialPLPImage}
          isSquare={props.isPdpSquareImage}
          isVisualNavigationEnabled={props.isVisualNavigationEnabled}
          isTokenizedRedesignEnabled={props.isTokenizedRedesignEnabled}
          groundColor={props.groundColor}
        />
      )}
      <Picture
        {...cacheSettings(props)}
        source={addressOf(uri)}
        resizeMode={resizeModeOf(props)}
        testID={`${isBackground ? 'iScaledBgImage' : 'iScaledImage'}${prefix}`}
        style={[styles.picture, props.mirrorImage && styles.mirrored, { opacity: isLoaded ? 1 : 0 }]}
        onLoadStart={() => setNatural(undefined)}
        onLoad={(loaded) => {
          setNatural(loaded);
          props.startRenderCarousel?.(true);
        }}
      />
      {isBackground && children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
