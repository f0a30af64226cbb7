import { Image, StyleSheet, Text, View } from 'react-native';
import { askKit } from '@/platform/OutsideKit';
import { useAnswerFor } from '@/store/useAnswerFor';

export interface AdUnitProps {
  /** The place's id at the advertising service. */
  unitId: string;
  width: number;
  height: number;
  /** Marks the advertisement, so that nobody takes it for the shop's own content. */
  label: string;
}

/** An advertisement in its place, which is kept free from the start: nothing below it jumps. */
export function AdUnit({ unitId, width, height, label }: AdUnitProps) {
  const ad = useAnswerFor('An advertisement', unitId, (id) =>
    askKit<{ picture: string }>('Advertising', 'load', id, width, height),
  );
  return (
    <View style={[styles.place, { width, height }]} testID={`ad-${unitId}`}>
      {ad && <Image source={{ uri: ad.picture }} style={{ width, height }} alt="" />}
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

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
