import { View } from 'react-native';
import { TileBadges } from '@/components/product/TileBadges';
import { badgeOf } from '@/features/recommendations/components/railTile';
import type { ProductDetail } from '@/models/ProductDetail';
import { createStyles } from '@/theme/createStyles';
import { BAR } from '../frame/CollapsibleToolBar';

interface Props {
  product: ProductDetail;
  /** The reduction in per cent, as shown beside the price. */
  discount: number;
}

/** Badges in the corners that the buttons over the pictures leave free. */
export const PictureBadges = ({ product: { badges }, discount }: Props) => (
  <View style={styles.corners} testID="badges">
    <TileBadges badges={badges.map(badgeOf)} most={4} discountAtPrice={discount} />
  </View>
);

const styles = createStyles(() => ({
  corners: { position: 'absolute', top: BAR - 4, bottom: 52, start: 4, end: 4, pointerEvents: 'none' },
}));
