import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScaledImage } from '@/components/image/ScaledImage';
import { VideoBanner } from '@/components/media/VideoBanner';
import { prefersLessMotion } from '@/components/motion/motion';
import { createStyles } from '@/theme/createStyles';
import type { Banner } from '../models/Banner';
import { getVideoSource, hasVideoBanner, pictureOf } from './film';

interface Props {
  banner: Banner;
  width: number;
  /** Without it, the picture keeps its own proportions, and a film is square. */
  height?: number;
  /** Height until the picture has loaded, as part of the width. */
  expectedRatio: number;
  style: StyleProp<ViewStyle>;
  /** Colour until the picture has loaded. */
  groundColor?: string;
  /** Called for presses on a film or its button. */
  onPress: (link: string) => void;
  onLoaded?: (picture: string) => void;
}

/** A banner's picture, or its silent film, which plays while it is visible. */
export function BannerPicture({
  banner,
  width,
  height,
  expectedRatio,
  style,
  groundColor,
  onPress,
  onLoaded,
}: Props) {
  const { medias, buttons, urlLink, linkUrlText } = banner;
  if (!hasVideoBanner(banner)) {
    const picture = pictureOf(banner);
    return (
      <ScaledImage
        uri={picture}
        startRenderCarousel={onLoaded && (() => onLoaded(picture))}
        width={width}
        height={height}
        expectedRatio={expectedRatio}
        resizeMode="cover"
        groundColor={groundColor}
        style={style}
      />
    );
  }
  const [button] = buttons as { title?: string; linkUrlText?: string }[];
  const size = { width, height: height ?? width };
  return (
    <View style={[styles.film, size, style]} testID="VideoBlock">
      <VideoBanner
        videoSource={getVideoSource(medias)}
        isVideoPaused={prefersLessMotion()}
        placeholderSource={pictureOf(banner)}
        placeholderWidth={size.width}
        placeholderHeight={size.height}
        containerStyle={size}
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
