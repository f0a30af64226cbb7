/*
 * Loads one advertisement through the native kit and draws its picture in a box of fixed size,
 * with a label on top. The box and its label are there before the picture is.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { writeModel } from '@/models/model';
import { askKit } from '@/platform/OutsideKit';
import { useOptionalData } from '@/store/useOptionalData';
import type { RetailMediaItem } from './RetailMediaAds';

/** An advertisement. Its space is reserved from the start, so that only a larger picture moves what is below. */
export function AdUnit({ ad }: { ad: RetailMediaItem }) {
  const { t } = useTranslation();
  const loadedAd = useOptionalData(
    () => askKit<{ picture: string; size: string }>('Advertising', 'load', writeModel(ad) as never),
    ad.adUnitId,
  );
  // The size is text: "300x250" becomes a width of 300 and a height of 250. Until the
  // advertisement has loaded, the size booked for the place is used, then the size of what was
  // delivered.
  const [width, height] = (loadedAd?.size ?? ad.adSize).split('x').map(Number);
  return (
    <View style={[styles.place, { width, height }]} testID={`ad-${ad.adUnitId}`}>
      {loadedAd && <Image source={{ uri: loadedAd.picture }} style={{ width, height }} alt="" />}
      {/* Tells it from the shop's own content. */}
      <Text style={styles.label}>{t('common:advertisement')}</Text>
    </View>
  );
}

/**
 * The label lies over the picture and adds no height. `start` keeps it at the leading edge in
 * either reading direction.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', overflow: 'hidden', backgroundColor: '#F4F4F6' },
  label: {
    position: 'absolute',
    top: 0,
    start: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    fontSize: 11,
    color: '#5C6470',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
});
