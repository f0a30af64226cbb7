import { Touchable } from '@/components/button/Touchable';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import type { GalleryPage } from './gallery/galleryPages';
import { useZoom } from './zoom/useZoom';

interface Props {
  pages: readonly GalleryPage[];
  isSquare?: boolean;
  /** Name of the product, read out for the pictures. */
  name: string;
}

/** A product's pictures from edge to edge of a sheet, two side by side. A pressed one opens in full screen. */
export function SheetPictures({ pages, isSquare = false, name }: Props) {
  const { t } = useTranslation();
  const zoom = useZoom({ pages, isSquare, name });
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.pictures}
      >
        {pages.map(({ url }, at) => (
          <Touchable
            key={url}
            onPress={() => zoom.open(at)}
            aria-label={t('discovery:pictureOf', { name, place: at + 1 })}
            testID={`btnZoomOfSheet_${at}`}
          >
            <Picture
              source={url}
              resizeMode="contain"
              style={[styles.picture, isSquare && styles.square]}
              testID="imgProduct"
            />
          </Touchable>
        ))}
      </ScrollView>
      {zoom.view}
    </>
  );
}

const styles = createStyles(({ colors, layout, viewport }) => ({
  strip: { flexGrow: 0, marginHorizontal: -layout.screenPadding },
  pictures: { gap: 8, paddingHorizontal: layout.screenPadding },
  picture: {
    // The roots' pictures differ in their proportions.
    width: viewport.width * (isHybris ? 0.36 : 0.32),
    height: viewport.width * 0.48,
    borderRadius: 6,
    backgroundColor: colors.whiteSmoke,
  },
  square: { width: viewport.width * 0.48 },
}));
