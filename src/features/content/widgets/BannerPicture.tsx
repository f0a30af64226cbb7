import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScaledImage } from '@/components/image/ScaledImage';
import { VideoBanner } from '@/components/media/VideoBanner';
import { prefersLessMotion } from '@/components/motion/motion';
import { getFullHeightBannerAvailableHeight } from '@/navigation/tabBarHeight';
import { createStyles } from '@/theme/createStyles';
import type { Banner } from '../models/Banner';
import { getVideoSource, hasVideoBanner, pictureOf } from './film';
import { pictureRatio } from './pictureRatio';

/** Ratio for pictures without one. */
const USUAL_RATIO = 9 / 16;

/** Known before the picture has loaded, so that nothing below it moves. */
export function bannerHeight(banner: Banner, width: number): number {
  if (banner.isFullHeightBanner) return getFullHeightBannerAvailableHeight();
  if (hasVideoBanner(banner)) return width;
  return Math.round(width * (pictureRatio(pictureOf(banner)) ?? USUAL_RATIO));
}

interface Props {
  banner: Banner;
  width: number;
  height: number;
  /** Radius of the corners. */
  radius: number;
  /** Colour until the picture has loaded. */
  groundColor?: string;
  /** Called for presses on a film or its button. */
  onPress: (link: string) => void;
  onLoaded?: (picture: string) => void;
}

/** A banner's picture, or its silent film, which plays while it is visible. */
export function BannerPicture({ banner, width, height, radius, groundColor, onPress, onLoaded }: Props) {
  const { medias, buttons, urlLink, linkUrlText } = banner;
  if (!hasVideoBanner(banner)) {
    const picture = pictureOf(banner);
    return (
      <ScaledImage
        uri={picture}
        startRenderCarousel={onLoaded && (() => onLoaded(picture))}
        width={width}
        height={height}
        resizeMode="cover"
        groundColor={groundColor}
        style={{ borderRadius: radius }}
      />
    );
  }
  const [button] = buttons as { title?: string; linkUrlText?: string }[];
  return (
    <View style={[styles.film, { width, height, borderRadius: radius }]} testID="VideoBlock">
      <VideoBanner
        videoSource={getVideoSource(medias)}
        isVideoPaused={prefersLessMotion()}
        placeholderSource={pictureOf(banner)}
        placeholderWidth={width}
        placeholderHeight={height}
        containerStyle={{ width, height }}
        onVideoPress={urlLink ? () => onPress(urlLink) : undefined}
        aria-label={linkUrlText}
      />
      {button && (
        <Button
          type="link"
          textType="bold"
          title={button.title ?? ''}
          titleStyle={styles.buttonTitle}
          containerStyle={styles.button}
          onPress={() => onPress(button.linkUrlText ?? '')}
          testIdButton="videoButton"
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  film: { overflow: 'hidden' },
  button: { position: 'absolute', bottom: 20, alignSelf: 'center' },
  buttonTitle: { color: colors.white, textDecorationLine: 'underline' },
}));
