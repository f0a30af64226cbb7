import { type ReactNode, useMemo, useState } from 'react';
import { View } from 'react-native';
import { Image } from '@/components/image/Image';
import { AutoScrollCarousel } from '@/components/media/AutoScrollCarousel';
import { VideoBanner } from '@/components/media/VideoBanner';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { GalleryPage } from '../galleryPages';

interface Props {
  pages: readonly GalleryPage[];
  height: number;
  /** "2 / 5" in place of the bar below them. */
  isNumbered?: boolean;
  /** What the shopper saw before the product came: lies below the first page until that one is there. */
  firstPicture?: string;
  /** What the pictures show. */
  name: string;
  /** Over the pictures. */
  children?: ReactNode;
}

/** Below the pictures, as high as it is drawn. */
const BAR = 4;

/** A product's pictures and film, as wide as the screen. */
export function ProductGallery({ pages, height, isNumbered = false, firstPicture, name, children }: Props) {
  const { t } = useTranslation();
  const [isPaused, setPaused] = useState(false);
  const { width } = theme.viewport;

  const options = useMemo(
    () => ({
      data: pages,
      childWidth: width,
      childHeight: height,
      showPagination: true,
      isEnhancedSimplifiedPDP: !isNumbered,
      numberPaginationEnabled: isNumbered,
      renderItem: ({ url, isVideo }: GalleryPage, at: number) =>
        isVideo ? (
          <VideoBanner
            videoSource={url}
            isVideoPaused={isPaused}
            loopVideo
            isFromProductDetailsScreen
            isViewportAwareVideo
            onVideoPress={() => setPaused((was) => !was)}
            aria-label={name}
            containerStyle={{ height }}
            playerStyle={styles.film}
          />
        ) : (
          <Picture
            source={url}
            resizeMode="cover"
            priority={at === 0 ? 'high' : 'low'}
            aria-label={t('discovery:pictureOf', { name, place: at + 1 })}
            style={styles.picture}
          />
        ),
    }),
    [pages, width, height, isNumbered, isPaused, name, t],
  );

  const hasBar = pages.length > 1 && !isNumbered;
  return (
    <View style={[styles.frame, { height: hasBar ? height + BAR : height }]} testID="productGallery">
      {firstPicture ? (
        <Picture
          source={firstPicture}
          resizeMode="cover"
          priority="high"
          style={[styles.below, { height }]}
        />
      ) : (
        // Without an address its placeholder stays.
        pages.length === 0 && <Image width={width} height={height} aria-label={name} />
      )}
      {pages.length > 0 && (
        <AutoScrollCarousel options={options} isFromProductDetailsScreen aria-label={name} />
      )}
      {children}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  frame: { overflow: 'hidden', backgroundColor: colors.whiteSmoke },
  below: { position: 'absolute', top: 0, start: 0, width: '100%' },
  picture: { width: '100%', height: '100%' },
  film: { width: '100%', height: '100%' },
}));
