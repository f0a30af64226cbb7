/*
 * Lays one page over the whole screen: a `Film` for a video, a `ZoomStage` for a picture, and a
 * strip of thumbnails below when there are several pages. The index `at` links them: a swipe or
 * key in the stage changes it through `turn`, a thumbnail sets it directly, and page, label and
 * marked thumbnail follow. The page is keyed by its address, so turning to another one mounts a
 * fresh stage or film and thereby resets zoom and pause.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInsets } from '@/components/base/useInsets';
import { Touchable } from '@/components/button/Touchable';
import { PopUp } from '@/components/modal/PopUp';
import { Text } from '@/components/text/Text';
import { BottomInset } from '@/components/toolbar/BottomInset';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { Video } from '@/platform/Video';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { appendQuery, type GalleryPage } from '../gallery/galleryPages';
import { PlaySign } from './PlaySign';
import { ZoomStage } from './ZoomStage';

interface Props {
  isVisible: boolean;
  /**
   * Needs at least one page, and each address only once, because addresses serve as keys for the
   * page and its thumbnail.
   */
  pages: readonly GalleryPage[];
  /** Index of the pressed picture. */
  firstIndex: number;
  /** Name of the product, read out for the pictures. */
  name: string;
  onCloseModal: () => void;
}

/**
 * The strip and the preview under a large picture ask for the same address, so the preview may
 * already be loaded when a page is chosen.
 */
const THUMB = 'h=180&w=180&q=default';

const thumbOf = (address: string): string => appendQuery(address, THUMB);

/** The hint on zooming is shown only once. */
function useHint() {
  // Hidden until the storage has answered; otherwise the hint would flash up for shoppers who have
  // seen it.
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    LocalStorage.get(LocalStorageKeys.ZOOM_TUTORIAL_SEEN).then((hasSeenHint) => setShown(!hasSeenHint));
  }, []);
  return {
    isShown,
    // Hides the hint without waiting for the storage. Only this marks it as seen, so closing the
    // viewer with the hint still open brings it back at a later opening.
    dismiss(): void {
      setShown(false);
      LocalStorage.set(LocalStorageKeys.ZOOM_TUTORIAL_SEEN, true);
    },
  };
}

/** A film over the whole height, with a button to play and pause. */
function Film({ address, label }: { address: string; label: string }) {
  const { t } = useTranslation();
  // A film begins playing as soon as it is mounted, also when the shopper comes back to it from
  // another page.
  const [isPaused, setPaused] = useState(false);
  // The whole film's box is bounded by the height and width at hand. The narrow one takes the full
  // width and twice that in height, so 400 wide gives 800 tall, and `film` cuts off what sticks
  // out.
  const isWhole = ConfigHelper.getPDPZoomModalOptimizationConfig().isPDPZoomFullAspectRatioVideoEnabled;
  return (
    <View style={styles.film}>
      <Video
        uri={address}
        isPaused={isPaused}
        repeat
        resizeMode="contain"
        style={isWhole ? styles.wholeFilm : styles.narrowFilm}
      />
      <Touchable
        onPress={() => setPaused(!isPaused)}
        aria-label={`${label}. ${t(isPaused ? 'discovery:playVideo' : 'discovery:pauseVideo')}`}
        style={[styles.round, styles.play]}
        testID="btnPlayPause"
      >
        <PlaySign isPaused={isPaused} />
      </Touchable>
    </View>
  );
}

/** A product's pictures and films, one at a time over the whole screen. */
export function ProductZoomModal({ isVisible, pages, firstIndex, name, onCloseModal }: Props) {
  const { t } = useTranslation();
  const { top } = useInsets();
  // `firstIndex` counts at mounting only. A new opening has to mount the component again, as
  // `useZoom` does with a new key.
  const [at, setAt] = useState(firstIndex);
  const hint = useHint();
  // `at` must point to a page, since taking fields from undefined throws. `turn` keeps it in
  // range; `firstIndex` has to be in range already.
  const { url, isVideo } = pages[at];
  const count = pages.length;
  // Counts from the latest index, so two quick turns both take effect. The ends hold instead of
  // wrapping: with 3 pages, 1 more from index 2 gives min(2, 3), which is 2 again.
  const turn = (by: number) => setAt((now) => Math.max(0, Math.min(count - 1, now + by)));
  const label = t('discovery:mediumOf', { name, place: at + 1, count });
  // The small picture is drawn first in the same place, so it fills the stage until the large one
  // covers it.
  const { isProgressiveImageLoadingEnabled } = ConfigHelper.getPDPZoomModalOptimizationConfig();

  // Order decides what lies on top. The close button follows the page and the strip, and the hint
  // comes last and covers even that button, so the first press only dismisses the hint. The close
  // button is placed absolutely and ignores the screen's padding, which is why it adds `top`
  // itself.
  return (
    <PopUp visible={isVisible} onClose={onCloseModal} aria-label={name} testID="productZoom">
      <View style={[styles.screen, { paddingTop: top }]}>
        {isVideo ? (
          <Film key={url} address={url} label={label} />
        ) : (
          <ZoomStage key={url} label={label} onTurn={turn} testID="zoomStage">
            {isProgressiveImageLoadingEnabled && (
              <Picture source={thumbOf(url)} resizeMode="contain" style={styles.picture} />
            )}
            <Picture source={url} resizeMode="contain" priority="high" style={styles.picture} />
          </ZoomStage>
        )}
        {count > 1 && (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.thumbs}
          >
            {pages.map((page, place) => (
              <Touchable
                key={page.url}
                onPress={() => setAt(place)}
                aria-label={t(page.isVideo ? 'discovery:videoOf' : 'discovery:pictureOf', {
                  name,
                  place: place + 1,
                })}
                aria-selected={place === at}
                style={[styles.thumb, place === at && styles.chosen]}
                testID={`btnZoomThumb_${place}`}
              >
                {page.isVideo ? (
                  <View style={styles.filmThumb}>
                    <PlaySign isPaused />
                  </View>
                ) : (
                  <Picture source={thumbOf(page.url)} style={styles.thumbPicture} />
                )}
              </Touchable>
            ))}
          </ScrollView>
        )}
        <BottomInset />
        <Touchable
          onPress={onCloseModal}
          aria-label={t('discovery:close')}
          style={[styles.round, styles.close, { top: top + 10 }]}
          testID="btnCloseZoom"
        >
          <Picture source={Images.closeIcon} resizeMode="contain" style={styles.cross} />
        </Touchable>
        {hint.isShown && !isVideo && (
          <Touchable onPress={hint.dismiss} style={styles.hint} testID="zoomTutorial">
            <Text type="medium" textType="bold" style={styles.hintText}>
              {t('discovery:zoomHint')}
            </Text>
            <Text style={[styles.hintText, styles.done]}>{t('discovery:zoomHintDone')}</Text>
          </Touchable>
        )}
      </View>
    </PopUp>
  );
}

/**
 * Width and height share this with the radius, whose half, 20, makes the button a circle.
 */
const BUTTON = 40;

/**
 * A thumbnail of 90 less two borders of 2 leaves the 86 that its content measures. Thumbnails that
 * aren't chosen keep a transparent border, so choosing one doesn't shift the strip.
 */
const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.black },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  film: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  wholeFilm: { height: '100%', aspectRatio: 1, maxWidth: '100%' },
  narrowFilm: { width: '100%', aspectRatio: 0.5 },
  strip: { flexGrow: 0 },
  thumbs: { gap: 12, paddingHorizontal: layout.screenPadding, paddingVertical: 16 },
  thumb: {
    height: 90,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colors.transparent,
    overflow: 'hidden',
    opacity: 0.6,
  },
  chosen: { borderColor: colors.white, opacity: 1 },
  thumbPicture: { width: 66, height: 86 },
  filmThumb: {
    width: 80,
    height: 86,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.lightGray,
  },
  round: {
    position: 'absolute',
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: colors.white,
  },
  close: { end: 16 },
  cross: { width: 20, height: 20 },
  play: { bottom: 16 },
  hint: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: colors.blackShade70,
  },
  hintText: { color: colors.white, textAlign: 'center' },
  done: { textDecorationLine: 'underline' },
}));
