import { useContext } from 'react';
import { FlatList, View } from 'react-native';
import { Skeleton } from '@/components/state/Skeleton';
import type { CMSProductRail } from '@/models/CMSProductRail';
import { createStyles } from '@/theme/createStyles';
import { ProductsContext } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { codesOf } from '../services/railProducts';
import { GAP } from './bannerLayout';
import { RailTile, tileSize } from './RailTile';
import { Section } from './Section';

/** Three products that are on their way. */
function Outline() {
  const { picture, height } = tileSize();
  const blocks = [0, 1, 2].flatMap((at) => {
    const x = at * (picture.width + GAP);
    return [
      { x, y: 0, ...picture, radius: 8 },
      { x, y: picture.height + 10, width: picture.width * 0.9, height: 12, radius: 3 },
      { x, y: picture.height + 32, width: picture.width * 0.5, height: 14, radius: 3 },
    ];
  });
  return (
    <View style={styles.outline}>
      <Skeleton blocks={blocks} height={height} />
    </View>
  );
}

const renderTile = ({ item }: { item: CMSProductRail }) => <RailTile product={item} />;
const keyOf = ({ objectID }: CMSProductRail) => objectID;

/** The products that editors picked, in their order and without those that are gone. */
export function ProductRail({ component }: WidgetProps) {
  const known = useContext(ProductsContext);
  const products = known && codesOf(component).flatMap((code) => known.get(code) ?? []);
  if (products?.length === 0) return null;
  return (
    <Section component={component}>
      {products ? (
        <FlatList
          horizontal
          data={products}
          renderItem={renderTile}
          keyExtractor={keyOf}
          initialNumToRender={3}
          windowSize={3}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.rail}
          testID="fProductCarousel"
        />
      ) : (
        <Outline />
      )}
    </Section>
  );
}

const styles = createStyles(({ layout }) => ({
  rail: { gap: GAP, paddingHorizontal: layout.screenPadding },
  outline: { paddingStart: layout.screenPadding, overflow: 'hidden' },
}));
