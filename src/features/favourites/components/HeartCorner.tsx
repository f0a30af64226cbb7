import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import type { Listable } from '../models/Listed';
import { HeartButton } from './HeartButton';

/** The heart of a tile, over its picture. */
export const HeartCorner = (props: { product: Listable; page: string }) => (
  <View style={styles.corner}>
    <HeartButton {...props} />
  </View>
);

const styles = createStyles(() => ({ corner: { position: 'absolute', top: 6, end: 6 } }));
