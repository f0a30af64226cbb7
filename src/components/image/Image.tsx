/*
 * Lays a remote picture over a placeholder in a frame and switches between them by one flag, which
 * the picture's own load events set. The picture is mounted from the start, only transparent,
 * because it has to be there to load.
 */
import { useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import type { PictureProps, PictureSource } from '@/platform/PictureProps';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { FontIcon } from '../text/FontIcon';

interface ImageProps extends Pick<PictureProps, 'resizeMode' | 'priority' | 'tintColor' | 'aria-label'> {
  /**
   * Wins over uri if both are given.
   */
  source?: PictureSource;
  /** The address alone. */
  uri?: string;
  /**
   * May be a percentage; the placeholder's icon then takes the width of the screen, because it
   * needs a number.
   */
  width?: DimensionValue;
  height?: number;
  /**
   * Goes to the picture; the frame has a fixed one.
   */
  testID?: string;
  /**
   * Applies to the frame, after width and height, so it can override them.
   */
  style?: StyleProp<ViewStyle>;
}

/** The concept's logo, until the picture has loaded. */
function Placeholder({ width, height }: Pick<ImageProps, 'width' | 'height'>) {
  const concept = ConfigHelper.getConceptName();
  return (
    <View style={[styles.placeholder, { backgroundColor: theme.colors.snow }]}>
      {concept === 'zento' || concept === 'dovrin' ? (
        <Picture
          source={Images.placeHolderImage}
          resizeMode="contain"
          priority="high"
          style={{ width: width as number, height: height ?? 200 }}
        />
      ) : (
        <FontIcon
          name={concept === 'ombrin' ? 'ph-ombrinae' : `ph-${concept}`}
          size={typeof width === 'number' ? width : theme.viewport.width}
          color={theme.colors.lightGrayTwo}
        />
      )}
    </View>
  );
}

/** A remote picture in a frame of the given size, with a placeholder until it has loaded. */
export function Image({
  source,
  uri,
  width,
  height,
  resizeMode = 'stretch',
  testID,
  style,
  ...picture
}: ImageProps) {
  // Goes back to false at each load start, so a new address shows the placeholder again. The load
  // end follows a failure too: the placeholder then goes and the frame stays empty.
  const [isLoaded, setLoaded] = useState(false);
  const size = { width, height };
  return (
    <View testID="img" style={[styles.frame, size, style]}>
      {!isLoaded && <Placeholder {...size} />}
      <Picture
        {...picture}
        source={source ?? uri}
        resizeMode={resizeMode}
        testID={testID}
        style={[styles.picture, { opacity: isLoaded ? 1 : 0 }]}
        onLoadStart={() => setLoaded(false)}
        onLoadEnd={() => setLoaded(true)}
      />
    </View>
  );
}

/**
 * Placeholder and picture are both taken out of the layout to overlap, so they give the frame no
 * size: it has to come from width, height, style or the surroundings.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  placeholder: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
