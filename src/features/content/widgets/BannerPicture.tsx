import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScaledImage, type ScaledImageProps } from '@/components/image/ScaledImage';
import { VideoBanner } from '@/components/media/VideoBanner';
import { prefersLessMotion } from '@/components/motion/motion';
import { createStyles } from '@/theme/createStyles';
import type { Banner } from '../models/Banner';
import { getVideoSource, hasVideoBanner, pictureOf } from './film';

interface Props extends Omit<ScaledImageProps, 'uri' | 'resizeMode'> {
  banner: Banner;
  width: number;
  /** Called for presses on a film or its button. */
  onPress: (link: string) => void;
}

/** A banner's picture, or its silent film, which plays while it is visible and is square without a height. */
export function BannerPicture({ banner, onPress, ...frame }: Props) {
  const { medias, buttons, urlLink, linkUrlText } = banner;
  if (!hasVideoBanner(banner)) return <ScaledImage {...frame} uri={pictureOf(banner)} resizeMode="cover" />;
  const [button] = buttons as { title?: string; linkUrlText?: string }[];
  const size = { width: frame.width, height: frame.height ?? frame.width };
  return (
    <View style={[styles.film, size, frame.style]} testID="VideoBlock">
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
